import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';

/** How long reading a parsed search answer takes, as a part of what JSON.parse took for its text. */
function measure(text: string): { kilobytes: number; ratio: number } {
  const parse: number[] = [];
  const read: number[] = [];
  for (let round = 0; round < 400; round++) {
    const start = performance.now();
    const json = JSON.parse(text);
    const parsed = performance.now();
    ItineraryOutput.read(json);
    parse.push(parsed - start);
    read.push(performance.now() - parsed);
  }
  const sum = (times: number[]) => times.slice(100).reduce((total, time) => total + time, 0);
  return { kilobytes: text.length / 1000, ratio: sum(read) / sum(parse) };
}

Object.assign(window, { measure });
