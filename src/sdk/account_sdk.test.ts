import { beforeEach, expect, test } from 'vitest';
import { AccountPet } from '#/sdk_model/account/companions_and_pets';
import signIn from '#/sdk_model/account/sign_in.body.json';
import { TripItem } from '#/sdk_model/trips/trip_list';
import trips from '#/sdk_model/trips/trip_list.body.json';
import { connectBackend, type TestBackend } from '#test/backend';
import { accountSdk } from './account_sdk';
import { storageSdk } from './storage_sdk';
import { tripSdk } from './trip_sdk';
import { userSdk } from './user_sdk';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await backend.signIn('jeanne.martin@example.fr');
});
const pet = new AccountPet({ name: 'Filou', petTypeId: 'DOG' });

test('whatever shows the account brings it up to date, but not after signing out', async () => {
  backend.answer('/api/v1/accounts/pets/add', { display: { account: signIn.account, cancelActionTitle: '' } });
  await accountSdk().addPet({ pet });
  expect(userSdk().state.account?.companions[0]?.id).toBe('c-1');

  const answer = accountSdk().addPet({ pet });
  await userSdk().logout();
  expect((await answer).error).toBeUndefined();
  expect(userSdk().isUserConnected).toBe(false);
});

test('announcements on board are wanted for the trips to come', async () => {
  const [paid] = trips.response.trips;
  const stored = ['PAID', 'PASSED', 'CANCELLED'].map((status) =>
    TripItem.read({ ...paid, id: status, status, trip: { ...paid!.trip, id: `summary of ${status}` } }),
  );
  await tripSdk().saveTripItemsInCache([...stored, stored[0]!.rebuild({ id: 'pass', trip: undefined })]);
  await accountSdk().updateDozOptIn('phone', true);
  await accountSdk().updateOptIn(undefined, 'offers', false);
  const [announcements, offers] = backend.requests.slice(-2);
  expect(announcements?.headers['x-batch-installation-id']).toBe('phone');
  expect(announcements?.body).toMatchObject({
    newState: true,
    tripRequest: { cancelledTrips: [], passedTrips: [], trips: [{ tripId: 'summary of PAID' }] },
  });
  expect(offers?.headers).not.toHaveProperty('x-batch-installation-id');
});

test('a new account is known to the analytics by its hashed address', async () => {
  backend.answer('/api/v1/accounts', { emailHidden: 'hidden', emailStrong: 'strong' });
  const person = { birthDate: '1990-01-01', civility: 'MADAM', firstName: 'Jeanne', lastName: 'Martin' } as const;
  await accountSdk().createAccount({ ...person, email: 'new@example.fr', password: 'Secret-1' });
  expect([storageSdk().emailHidden.get(), storageSdk().emailStrong.get()]).toEqual(['hidden', 'strong']);
});
