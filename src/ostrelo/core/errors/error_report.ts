/** What leaves the phone of an error. */
export interface ErrorReport {
  readonly name: string;
  readonly message: string;
  readonly stack: string;
}

const personal: readonly RegExp[] = [
  /(?<=Deserializing ').*?(?=' to ')/gs, // an excerpt of an answer
  /(?<=\/tripPass\/)[^\s"']+/g,
  /[^\s"'<>/]+@[\w.-]+/g,
  /\beyJ[\w.-]+/g, // a token
  /\d(?:[ -]?\d){11,}/g, // a card, but not a date
  /-?\d{1,3}\.\d{4,}/g, // a position
];

/** A text without what it quotes of the passenger. */
export const withoutPersonalData = (text: string): string =>
  personal.reduce((rest, pattern) => rest.replace(pattern, '***'), text);

export function toErrorReport(error: unknown): ErrorReport {
  const { name = 'Error', message = String(error), stack = '' } = error instanceof Error ? error : {};
  return { name, message: withoutPersonalData(message), stack: withoutPersonalData(stack) };
}
