import { Cubit } from '#/platform/state';
import type { SdkError } from '#/sdk/sdk_error';
import {
  type LongItineraryProposals,
  PaginationInformation,
} from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import type { FoundProposals, MoreProposals } from './more_proposals';

export interface PreviousNextProposalsState extends FoundProposals {
  readonly status:
    | 'shown'
    /** The last question has failed; what was there before stays. */
    | 'failure'
    | 'loadingPrevious'
    | 'loadingNext'
    /** Everything is being replaced. */
    | 'loadingNewDay'
    | 'expired';
  readonly error?: SdkError | undefined;
}

interface Options {
  readonly more: MoreProposals;
  /** Hears what the list has become. */
  readonly onNewProposals?: ((proposals: LongItineraryProposals) => void) | undefined;
  /** Moves the whole search to the next day or the one before; without it, the list asks for that day itself. */
  readonly onChangeDay?: ((isNext: boolean) => void) | undefined;
  /** Has each page take the place of the one before. */
  readonly isTrainExchange?: boolean;
}

/** Prices hold for a while only. */
const usualMilliseconds = 30 * 60_000;

/** The proposals of a day, with the earlier and later ones that are asked for, until they expire. */
export class PreviousNextProposalsCubit extends Cubit<PreviousNextProposalsState> {
  readonly #expiration: ReturnType<typeof setTimeout>;

  constructor(
    found: FoundProposals,
    private readonly options: Options,
  ) {
    super({ ...found, status: 'shown' });
    const left = found.proposals?.getExpirationDurationFrom(Temporal.Now.zonedDateTimeISO());
    this.#expiration = setTimeout(
      () => this.emit({ status: 'expired' }),
      left?.total('milliseconds') ?? usualMilliseconds,
    );
  }
  override close(): void {
    clearTimeout(this.#expiration);
    super.close();
  }

  previousProposals = (): Promise<void> => this.#more(false);
  nextProposals = (): Promise<void> => this.#more(true);

  async #more(isNext: boolean): Promise<void> {
    const { more, onNewProposals, onChangeDay, isTrainExchange = false } = this.options;
    const { previous, next } = this.state.proposals?.pagination ?? {};
    const isOtherDay = (isNext ? next : previous)?.changeDay ?? false;
    if (isOtherDay && onChangeDay) return onChangeDay(isNext);

    const isReplaced = isOtherDay || isTrainExchange;
    const loading = isNext ? 'loadingNext' : 'loadingPrevious';
    this.emit({ ...this.state, error: undefined, status: isReplaced ? 'loadingNewDay' : loading });
    const { response, error } = await more(isNext);
    if (this.state.status === 'expired') return;
    if (error) return this.emit({ ...this.state, status: 'failure', error });

    const { proposals: shown, ...suggestions } = this.state;
    const found = response.proposals;
    const proposals = found?.hasItineraryProposals
      ? shown && !isReplaced
        ? join(shown, found, isNext)
        : found
      : shown?.rebuild({ pagination: found?.pagination ?? new PaginationInformation({}) });
    this.emit({
      status: 'shown',
      proposals,
      salesOpeningAlertSuggestion: response.salesOpeningAlertSuggestion ?? suggestions.salesOpeningAlertSuggestion,
      vondoAlertSuggestion: response.vondoAlertSuggestion ?? suggestions.vondoAlertSuggestion,
    });
    if (found?.hasItineraryProposals) onNewProposals?.(proposals!);
  }
}

/** What tells about the whole list comes from the newest page. */
const join = (shown: LongItineraryProposals, found: LongItineraryProposals, isNext: boolean) =>
  shown.rebuild({
    bestPriceLabel: found.bestPriceLabel,
    bestPrices: found.bestPrices,
    isEligibleToLowPriceAlertSuggestion:
      shown.isEligibleToLowPriceAlertSuggestion || found.isEligibleToLowPriceAlertSuggestion,
    pagination: found.pagination,
    proposals: isNext ? [...shown.proposals, ...found.proposals] : [...found.proposals, ...shown.proposals],
    warnings: found.warnings,
  });
