import { i18n } from '#/i18n';
import { ageOn, readBirthDate, writeBirthDate } from '#/ostrelo/shared/travelers/birth_date';
import type { PomviAccountType } from '#/sdk_model/account/staff_travel_account';
import type { AgeRank } from '#/sdk_model/itinerary_request/age_rank';
import { type DiscountCardGroup, filterDiscountCards } from '#/sdk_model/itinerary_request/discount_card_group';
import type { ItineraryDiscountCard, ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import type { PomviReservationOption } from '#/sdk_model/itinerary_request/staff_travel_options';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';

/** Someone whose details are being changed, and what these details allow. */
export class EditablePassenger {
  constructor(
    readonly traveler: ItineraryPassenger,
    readonly options: TravelerOptions,
    /** The day of the journey, on which their age counts. */
    readonly day: Temporal.PlainDate,
  ) {}

  with(changes: Parameters<ItineraryPassenger['rebuild']>[0]): EditablePassenger {
    return new EditablePassenger(this.traveler.rebuild(changes), this.options, this.day);
  }
  /** Their age follows from it, where it counts. */
  withBirthDate(birthDate: Temporal.PlainDate | undefined): EditablePassenger {
    if (!birthDate) return this;
    const age = this.ageRank.ageRequired ? ageOn(this.day, birthDate) : undefined;
    return this.with({ age, dateOfBirth: writeBirthDate(birthDate) });
  }

  get ageRank(): AgeRank {
    const { ageRanks } = this.options;
    return ageRanks.find(({ code }) => code === this.traveler.typology) ?? ageRanks[0]!;
  }
  /** Somebody new tells it for the sake of a card, and it goes with that card. */
  get birthDate(): Temporal.PlainDate | undefined {
    const { dateOfBirth, discountCards, loyaltyCard } = this.traveler;
    const counts = !this.isAnonymous || discountCards.length > 0 || loyaltyCard;
    return counts ? readBirthDate(dateOfBirth) : undefined;
  }
  /** Those that the account knows are who they are. */
  get isAnonymous(): boolean {
    return this.traveler.customerId === undefined;
  }
  get isAgeRankShown(): boolean {
    return this.isAnonymous || (!!this.ageRank.ageRequired && !this.birthDate);
  }
  get availableDiscountCards(): readonly DiscountCardGroup[] {
    return filterDiscountCards(this.options.discountCardGroups, this.ageRank, this.traveler.age);
  }
  get isAgeEligibleToGuide(): boolean {
    const { ageRequired, minAge = 0 } = this.ageRank;
    return minAge >= 12 || (!!ageRequired && (this.traveler.age ?? 0) >= 12);
  }
  /** The staff fares of an agent, or of those whom agents take along. */
  pomviFaresOf(role: PomviAccountType): readonly PomviReservationOption[] {
    const { agentOptions, recipientOptions } = this.options.pomviOptions?.travelerOptions ?? {};
    return (role === 'AGENT' ? agentOptions : recipientOptions)?.reservationOptions.items ?? [];
  }

  /** What is wrong with an age, if anything. */
  judgeAge(age: number): string | undefined {
    const { minAge, maxAge, isSenior } = this.ageRank;
    const isBelow = minAge !== undefined && age < minAge;
    const isAbove = maxAge !== undefined && age > maxAge;
    if (isBelow || isAbove) {
      if (minAge === undefined) return i18n('formInput_age_ageCantExceed', maxAge!);
      if (maxAge === undefined) return i18n('formInput_age_ageMoreThan', minAge);
      return isSenior
        ? i18n('formInput_age_inputCheck', minAge)
        : i18n('formInput_age_ageIsNotInRange', minAge, maxAge);
    }
    const isOther = this.birthDate && ageOn(this.day, this.birthDate) !== age;
    return isOther ? i18n('formInput_age_mismatchedAgeBirthday') : undefined;
  }

  /** The traveller as the search gets to know them, without what their age doesn't allow. */
  get result(): ItineraryPassenger {
    const { ageRank, birthDate, traveler } = this;
    const isAgeKnown = ageRank.ageRequired || birthDate;
    const available = this.availableDiscountCards.flatMap(({ cardOptions }) => cardOptions);
    const mayHold = ({ label }: ItineraryDiscountCard) => available.some((option) => option.label === label);
    return traveler.rebuild({
      dateOfBirth: birthDate && traveler.dateOfBirth,
      discountCards: isAgeKnown ? traveler.discountCards.filter(mayHold) : traveler.discountCards,
      disabilityGuideInformation: this.isAgeEligibleToGuide ? traveler.disabilityGuideInformation : undefined,
      displayName: ageRank.label,
      typology: ageRank.code,
    });
  }
}
