import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { CHANNEL_NAME } from '@/config/orders';
import type { PaymentMethods } from '@/config/payments';
import { fulfilHostedCard, validateHostedCard } from '@/features/payment/card/hostedCard';
import {
  requireCharge,
  toWalletPayment,
  type WalletCharge,
} from '@/features/payment/wallets/walletCharge';
import { toPaymentFailure } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { postDirectly } from '@/services/files/postDirectly';
import { createForm, type FormFields } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { VandroError } from '@/services/gateway/VandroError';
import { getAuthAccessToken } from '@/services/session/authTokens';
import { type DRCOrderPayload, getFileUri } from '../orderPayload';
import { toRailcardId } from '../railcardRecords';
import { getRailcardPath } from '../requests';

type Id = number | string;

/** Prices are in pence. */
interface CreatedRailcard {
  readonly id: number;
  readonly totalPrice?: number;
  readonly originalPrice?: number;
}

const getPhoto = (uri: string | null | undefined, name: string) =>
  uri ? { uri: getFileUri(uri), name, type: 'image/jpeg' } : undefined;

/** What is empty is left out, and the second holder as a whole if anything of theirs is missing. */
const getFields = (order: DRCOrderPayload): FormFields => {
  const { secondaryTitle, secondaryFirstName, secondaryLastName } = order;
  const secondaryPhoto = getPhoto(order.secondaryPhotoUri, 'secondaryPhoto.jpg');
  const hasSecondHolder =
    secondaryTitle && secondaryFirstName && secondaryLastName && secondaryPhoto;
  return {
    channel: CHANNEL_NAME,
    railcardExpirationLength: order.railcardExpirationLength,
    railcardCode: order.railcardCode,
    primaryTitle: order.primaryTitle,
    primaryFirstName: order.primaryFirstName,
    primaryLastName: order.primaryLastName,
    dateOfBirth: order.dateOfBirth || undefined,
    documentType: order.documentType || undefined,
    documentNumber: order.documentNumber || undefined,
    primaryPhoto: getPhoto(order.primaryPhotoUri, 'primaryPhoto.jpg'),
    ...(hasSecondHolder && {
      secondaryTitle,
      secondaryFirstName,
      secondaryLastName,
      secondaryPhoto,
    }),
  };
};

const postOrder = async (path: string, fields: FormFields): Promise<CreatedRailcard> => {
  const answer: unknown = await postDirectly(path, await createForm(fields), {
    'x-customer-token': (await getAuthAccessToken()) ?? '',
    'X-Brand-ID': Config.appTenant,
  });
  // The texts of a railcard may hold line breaks that JSON does not allow.
  const railcard = typeof answer === 'string' ? JSON.parse(answer.replaceAll('\n', '')) : answer;
  if (!railcard?.id) {
    throw new Error('The answer holds no railcard.');
  }
  return { ...railcard, id: toRailcardId(railcard.id) };
};

/** Makes a railcard, which is issued once it is paid. Returns its id. */
export const postCustomerDRC = async (order: DRCOrderPayload) => {
  const fields = { ...getFields(order), discountId: order.discountId || undefined };
  const { id } = await postOrder(`/digital-railcards/${toPathSegment(order.customerId)}`, fields);
  return id;
};

/** The same for the next railcard of a holder. The photos of the old one stay unless there are new ones. */
export const postRenewDRC = (order: DRCOrderPayload) =>
  postOrder(
    `${getRailcardPath(order.customerId, order.oldRailcardId ?? '')}/renew`,
    getFields(order),
  );

/** Whether the customer is told before the railcard expires. */
export const putDRCRenewal = async (
  customerId: Id,
  railcardId: Id,
  sendRenewalNotification: boolean,
): Promise<unknown> => {
  const path = `${getRailcardPath(customerId, railcardId)}/renewalNotification`;
  const { data } = await apiGateway.put(path, { sendRenewalNotification });
  return data;
};

interface RailcardCard {
  readonly merchantRef: string;
  readonly railcardId: Id;
}

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const postDRCPaymentValidate = ({ merchantRef, railcardId }: RailcardCard) =>
  validateHostedCard({ kind: 'railcards', id: railcardId, merchantRef });

/** Has the railcard issued that the card was charged for. It may be repeated. */
export const postDRCPaymentFulfil = async ({ merchantRef, railcardId }: RailcardCard) => {
  await fulfilHostedCard({ kind: 'railcards', id: railcardId, merchantRef });
};

interface RailcardCheckout extends WalletCharge {
  readonly paymentMethod: PaymentMethods;
  readonly railcardId?: Id;
}

/** Charges the wallet. Rejects with `UnknownPaymentOutcome` unless the back end clearly refused. */
export const postNativeRailcardCheckout = async ({
  paymentMethod,
  railcardId,
  ...charge
}: RailcardCheckout) => {
  if (!railcardId) {
    throw new VandroError(APIErrorMessage.NO_RAILCARD_ID);
  }
  const { data } = await apiGateway
    .post(
      `/payments/${paymentMethod}/checkout`,
      { railcardId, payment: toWalletPayment(charge) },
      { carryToken: (accessToken) => ({ headers: { 'x-customer-device': accessToken } }) },
    )
    .catch((failure) => {
      throw toPaymentFailure(failure);
    });
  requireCharge(data?.payment?.success);
};
