import css from './voice_waves.module.css';

const width = 100;
const height = 60;

/** A little more than one period, drawn beyond both edges so that it can move sideways. */
function wave(phase: number, amplitude: number): string {
  const points = Array.from({ length: 61 }, (_, index) => {
    const x = index * 2 - 10;
    const angle = ((2.2 * x) / width + phase / 180) * Math.PI;
    return `${x},${(height / 2 + amplitude * Math.sin(angle)).toFixed(1)}`;
  });
  return points.join(' ');
}

const waves = [wave(-15, 30), wave(30, 28), wave(44, 25), wave(30, -28)];

/** Waves that swing while the app listens, and faster while someone speaks. */
export const VoiceWaves = ({ talking }: { talking: boolean }) => (
  <svg
    className={css.waves}
    viewBox={`0 0 ${width} ${height}`}
    preserveAspectRatio="none"
    data-talking={talking}
    aria-hidden
  >
    {waves.map((points) => (
      <polyline key={points} points={points} vectorEffect="non-scaling-stroke" />
    ))}
  </svg>
);
