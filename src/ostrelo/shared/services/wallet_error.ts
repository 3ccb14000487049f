import { i18n } from '#/i18n';
import { SdkError } from '#/sdk/sdk_error';
import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';

/** For a pass that the phone's wallet didn't take. */
export const walletError = (cause: unknown): SdkError =>
  new SdkError(
    'functionalError',
    new OutputErrorMessage({
      behaviour: 'RECOVERABLE',
      description: new Description({ title: i18n('genericError') }),
      simpleRedirectionType: 'NONE',
      title: 'ADD_IN_WALLET_ERROR',
      type: 'functionalError/addInWalletError',
    }),
    cause,
  );
