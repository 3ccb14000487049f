import { device } from '#/platform/device';
import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';
import { model, optional, text } from '#/sdk_model/model';

/** A card, and the payment session that the backend has opened for it. */
export interface PaymentTokenRequest {
  /** Absent for a saved card, as is its expiry. */
  readonly cardNumber?: string | undefined;
  readonly cardCSCValue?: string | undefined;
  /** As 202709. */
  readonly cardExpiryDate?: string | undefined;
  readonly paymentMeanBrand?: string | undefined;
  /** Who has chosen the brand. */
  readonly paymentMeanBrandSelectionStatus?: 'APPLIED_DEFAULT' | 'APPLIED_HOLDER' | 'NOT_APPLICABLE' | undefined;
  readonly publicKeyValue?: string | undefined;
  readonly redirectionUrl?: string | undefined;
  readonly redirectionVersion?: string | undefined;
  readonly merchantId?: string | undefined;
}

/** A refused card has a code, but no token. */
export class PaymentTokenResponse extends model('PaymentTokenResponse', () => ({
  responseCode: optional(text),
  errorFieldName: optional(text),
  paymentToken: optional(text),
})) {}

/** The card payment provider, which gives a token for a card. Nobody else gets to see the card, no log and no store either. */
export class SipsSdk {
  async generatePaymentToken(request: PaymentTokenRequest): Promise<PaymentTokenResponse> {
    const reply = await (device().platform === 'web' ? askService(request) : askNativeCode(request));
    return PaymentTokenResponse.read(reply);
  }
}

export const sipsSdk = service(() => new SipsSdk());

async function askNativeCode(request: PaymentTokenRequest): Promise<unknown> {
  const reply = await nativeCode().channel('/SipsSDK').invoke('generatePaymentToken', [request]);
  if (reply === null) throw PlatformFailure.notConnected();
  const { error, result } = reply as {
    error?: { code: string; message?: string; details?: unknown };
    result?: unknown;
  };
  if (error) throw new PlatformFailure(error.code, error.message, error.details);
  if (result) return result;
  throw new PlatformFailure('null-error', 'Host platform returned null value for non-null return value.');
}

/** In a browser the provider's service is asked without its SDK. */
async function askService({ redirectionUrl = '', ...card }: PaymentTokenRequest): Promise<unknown> {
  try {
    const answer = await fetch(new URL(redirectionUrl), { method: 'POST', body: JSON.stringify(card) });
    return await answer.json();
  } catch {
    throw PlatformFailure.notConnected();
  }
}

const statuses = new Map([
  ['00', 'success'],
  ['03', 'invalid'],
  ['05', 'denied'],
  ['11', 'blocked'],
  ['12', 'bad_request'],
  ['14', 'bad_request'],
  ['17', 'canceled'],
  ['24', 'rejected'],
  ['30', 'bad_request'],
  ['34', 'cheated'],
  ['54', 'expired'],
  ['60', 'waiting'],
  ['63', 'unsecured'],
  ['75', 'exceeded'],
  ['90', 'unavailable'],
  ['94', 'duplicated'],
  ['97', 'expired'],
  ['99', 'unavailable'],
]);
/** What a response code means, for error reports. */
export const statusFromResponseCode = (code = ''): string => statuses.get(code) ?? 'unknown';
