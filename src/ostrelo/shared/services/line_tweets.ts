import type { TrafficInfoIdf } from '#/sdk_model/traffic/traffic_info_output';
import type { TrafficInfoTweet } from '#/sdk_model/traffic/traffic_messages';

/** What is said of a line of the Paris region, whatever state it is in. */
export const getLineTweets = (
  { disruptions, normal, regular }: TrafficInfoIdf,
  lineLabel: string,
): readonly TrafficInfoTweet[] =>
  [disruptions, normal, regular]
    .flatMap(({ items }) => items.flatMap(({ lines }) => lines))
    .flatMap((line) => (line.lineLabel === lineLabel ? line.tweets : []));
