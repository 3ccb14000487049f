import { Alert } from '#/design_system/widgets/components/alert';
import { i18n } from '#/i18n';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import type { Router } from '#/platform/router/router';
import { findProblem } from '../logic/selection';

/** Whether the search can start; what keeps it from that is told. */
export async function checkSelection(router: Router, params: SearchTripParams): Promise<boolean> {
  const problem = findProblem(params);
  if (problem) await router.push(Alert({ ...problem, choices: { proceed: i18n('proceed') } }));
  return !problem;
}
