import { scope, useCubit, useScoped } from '#/platform/state-react';
import type { EditPassengerCubit } from '../logic/edit_passenger_cubit';
import type { EditablePassenger } from '../logic/editable_passenger';

export const Passenger = scope<EditPassengerCubit>();

/** The traveller whose form is open, and what changes them. */
export function usePassenger(): [passenger: EditablePassenger, edit: EditPassengerCubit] {
  const edit = useScoped(Passenger);
  return [useCubit(edit), edit];
}
