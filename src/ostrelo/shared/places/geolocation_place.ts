import { i18n } from '#/i18n';
import { locationService } from '#/ostrelo/shared/services/location_service';
import { Place } from '#/sdk_model/places/places';

/** Where the passenger is, as a place to travel from or to. Nothing when the phone doesn't tell within 2 seconds. */
export async function getGeolocationPlace(): Promise<Place | undefined> {
  const location = await locationService().getLocation(true);
  return (
    location &&
    new Place({
      codes: [],
      geolocation: true,
      id: `${decimal(location.latitude)};${decimal(location.longitude)}`,
      label: i18n('myPosition'),
    })
  );
}

const decimal = (value: number) => (Number.isInteger(value) ? value.toFixed(1) : String(value));
