import { equal } from '#/platform/equality';
import { Cubit } from '#/platform/state';
import type { PomviAccountType } from '#/sdk_model/account/staff_travel_account';
import type { ItineraryDiscountCard, ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { PomviSelectedOptions } from '#/sdk_model/itinerary_request/staff_travel_options';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';
import { EditablePassenger } from './editable_passenger';

/** The details of a traveller while the form for them is open. */
export class EditPassengerCubit extends Cubit<EditablePassenger> {
  constructor(traveler: ItineraryPassenger, options: TravelerOptions, day: Temporal.PlainDate) {
    const passenger = new EditablePassenger(traveler, options, day);
    super(passenger.withBirthDate(passenger.birthDate));
  }

  change = (changes: Parameters<ItineraryPassenger['rebuild']>[0]): void => this.emit(this.state.with(changes));
  setBirthDate = (birthDate: Temporal.PlainDate | undefined): void => this.emit(this.state.withBirthDate(birthDate));

  /** What went with the former age is forgotten. */
  selectAgeRank = (typology: string): void => {
    const { ageRank, isAnonymous, traveler } = this.state;
    if (typology === ageRank.code) return;
    this.change({
      typology,
      age: undefined,
      dateOfBirth: isAnonymous ? undefined : traveler.dateOfBirth,
      discountCards: [],
      withoutSeatAssignment: undefined,
    });
  };

  addDiscountCard = (card: ItineraryDiscountCard): void =>
    this.change({ discountCards: [...this.state.traveler.discountCards, card] });
  removeDiscountCard = (card: ItineraryDiscountCard): void =>
    this.change({ discountCards: this.state.traveler.discountCards.filter((other) => !equal(other, card)) });

  /** Has them travel on staff fares, beginning with the first one of their role; without a role they don't. */
  selectPomviType = (role: PomviAccountType | undefined): void => {
    const claim = role && this.state.pomviFaresOf(role)[0]?.value;
    this.change({ pomviOptions: role && claim && new PomviSelectedOptions({ claim, role }), promoCode: undefined });
  };
  /** Staff fares have an age of their own to begin with. */
  togglePomvi = (role: PomviAccountType | undefined): void => {
    const { ageRank, options } = this.state;
    const minAge = options.pomviOptions?.travelerOptions.minAge ?? 0;
    if (ageRank.maxAge !== undefined && ageRank.maxAge < minAge) {
      const isOldEnough = ({ maxAge = 0 }) => maxAge > minAge;
      const { code } = options.ageRanks.find(isOldEnough) ?? options.ageRanks[0]!;
      this.change({ typology: code, age: undefined });
    }
    this.selectPomviType(role);
  };
}
