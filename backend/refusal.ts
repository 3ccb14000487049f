import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';

type Details = Partial<ConstructorParameters<typeof OutputErrorMessage>[0]> & { type: string };

/** Thrown by an answer that cannot be given; the client receives it as its error body. */
export class Refusal extends Error {
  readonly output: OutputErrorMessage;
  constructor(
    readonly status: 400 | 401 | 404 | 409 | 410 | 429 | 500 | 501 | 503,
    { title = 'Erreur', ...details }: Details,
  ) {
    super(`${status} ${details.type} ${details.details ?? ''}`);
    this.output = new OutputErrorMessage({
      behaviour: 'RECOVERABLE',
      description: new Description({ title }),
      simpleRedirectionType: 'NONE',
      status,
      title,
      ...details,
    });
  }
}
