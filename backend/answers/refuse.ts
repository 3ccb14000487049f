/*
 * Throws a Refusal with a title and subtitle for the passenger; the status is 400 unless given.
 */
import { Description } from '#/sdk_model/common/messages';
import { Refusal } from '../refusal';

/** Says to the passenger what went wrong. */
export function refuse(
  { title, subTitle }: Readonly<Record<'title' | 'subTitle', string>>,
  details: ConstructorParameters<typeof Refusal>[1],
  status: Refusal['status'] = 400,
): never {
  // Details are spread last, so they may replace the description or title.
  throw new Refusal(status, { description: new Description({ subTitle, title }), title, ...details });
}
