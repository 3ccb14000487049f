export type Facing = 'environment' | 'user';

/** The film of one of the phone's cameras. */
export class Camera {
  private constructor(readonly film: MediaStream) {}

  /** Fails when there is no camera, or the passenger doesn't let the app use it. */
  static async open(facing: Facing): Promise<Camera> {
    const video = { facingMode: facing, width: { ideal: 1920 }, height: { ideal: 1080 } };
    return new Camera(await navigator.mediaDevices.getUserMedia({ video }));
  }

  static async count(): Promise<number> {
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    return devices.filter(({ kind }) => kind === 'videoinput').length;
  }

  /** Only some cameras have a torch. */
  async setTorch(isOn: boolean): Promise<void> {
    const [track] = this.film.getVideoTracks();
    if (track && 'torch' in track.getCapabilities()) {
      await track.applyConstraints({ advanced: [{ torch: isOn } as MediaTrackConstraintSet] });
    }
  }

  close(): void {
    for (const track of this.film.getTracks()) track.stop();
  }
}
