/*
 * Offers one way to start and stop the location tasks on either system. Android gives them to a
 * scheduler, and `initialize` tells it how to get from a name to the code; iOS watches positions
 * from start to stop. Both pass the work through `runGuarded`. Any platform other than iOS gets
 * the Android worker.
 */
import { pushProvider } from '#/ostrelo/core/push/push_provider';
import { workScheduler } from '#/platform/background_work';
import { device } from '#/platform/device';
import { backgroundGeolocation } from '#/platform/geolocation';
import { service } from '#/platform/service';
import { androidCollectLocations, androidSendLocations, iosCollectLocations, runGuarded } from './background_tasks';

export type Task = 'collectLocations' | 'sendLocations';

/** Has the system run tasks, also while the app is closed where it can. */
export interface BackgroundWorker {
  initialize(): Promise<void>;
  startTask(task: Task): Promise<void>;
  stopTask(task: Task): Promise<void>;
}

const androidTasks = { collectLocations: androidCollectLocations, sendLocations: androidSendLocations };

/** Both tasks run every quarter of an hour. */
export class AndroidBackgroundWorker implements BackgroundWorker {
  /**
   * A name that matches no task does nothing and still counts as a success.
   */
  initialize = (): Promise<void> =>
    workScheduler().initialize((name, input) =>
      runGuarded(async () =>
        Object.values(androidTasks)
          .find((task) => task.name === name)
          ?.execute(input),
      ),
    );
  /**
   * The installation id is read now and travels with the task, so a run doesn't ask for it again.
   */
  startTask = async (task: Task): Promise<void> =>
    workScheduler().register(androidTasks[task], { batchId: await pushProvider().installationId() });
  stopTask = (task: Task): Promise<void> => workScheduler().cancel(androidTasks[task].name);
}

/** One task collects and sends, whenever the phone has moved. */
export class IOSBackgroundWorker implements BackgroundWorker {
  /**
   * Does nothing until a watch has begun, so stopping first does no harm.
   */
  #stop = () => {};

  async initialize(): Promise<void> {}
  async startTask(task: Task): Promise<void> {
    // Sending is part of collecting here, so it can't be started or stopped by itself.
    if (task !== 'collectLocations') return;
    // Ends an earlier watch first; otherwise a second start would leave one running that nothing
    // could stop.
    this.#stop();
    this.#stop = backgroundGeolocation().watch(
      (position) => void runGuarded(() => iosCollectLocations().execute(position)),
    );
  }
  async stopTask(task: Task): Promise<void> {
    if (task === 'collectLocations') this.#stop();
  }
}

export const backgroundWorker = service<BackgroundWorker>(() =>
  device().platform === 'ios' ? new IOSBackgroundWorker() : new AndroidBackgroundWorker(),
);
