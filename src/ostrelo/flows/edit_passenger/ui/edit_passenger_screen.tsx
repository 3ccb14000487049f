/*
 * Chooses the form by whether a pet or a traveller was passed in, and gives the traveller's form
 * its cubit through the Passenger scope, where usePassenger finds it.
 */
import { Provide } from '#/platform/state-react';
import type { EditPetArgs, EditTravelerArgs } from '../edit_passenger_pages';
import { EditPassengerCubit } from '../logic/edit_passenger_cubit';
import { EditHumanForm } from './edit_human_form';
import { EditPetForm } from './edit_pet_form';
import { Passenger } from './passenger';

export default function EditPassengerScreen(who: EditTravelerArgs | EditPetArgs) {
  if ('pet' in who) return <EditPetForm {...who} />;
  const { traveler, travelerOptions, outwardDateTime } = who;
  // The cubit gets the date of the outward journey without its time.
  const create = () => new EditPassengerCubit(traveler, travelerOptions, outwardDateTime.toPlainDate());
  return (
    <Provide scope={Passenger} create={create}>
      <EditHumanForm {...who} />
    </Provide>
  );
}
