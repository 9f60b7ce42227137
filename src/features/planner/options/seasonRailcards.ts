import { RailcardCodes, RailcardTypes } from '@/config/railcards';
import { fields } from '@/model/build';
import { postFiles } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { RailcardSelection } from '../plannerChoices';

/** A 16-17 Saver saved in the customer's account. */
export interface SavedSeasonRailcard {
  readonly firstName: string;
  readonly lastName: string;
  readonly railcardNumber: string;
  readonly state: string;
  readonly expiryDate?: string;
}

/** The typed details of a 16-17 Saver; the date is "yyyy-MM-dd" in London. */
export interface SaverDetails {
  readonly firstNames: string;
  readonly surname: string;
  readonly railcardNumber: string;
  readonly expiryDate: string;
}

export type TypedSaver = RailcardSelection & { readonly saverDetails: SaverDetails };

export const isValidOnSeasons = (code: string) =>
  code === RailcardCodes.JOB_CENTER_PLUS || code === RailcardCodes.SIXTEEN_SEVENTEEN;

export const jobcentreRailcard: RailcardSelection = {
  code: RailcardCodes.JOB_CENTER_PLUS,
  label: RailcardTypes.JOB_CENTER_PLUS,
  isSeason: true,
  quantity: 1,
};

export const createSaver = <Details extends SaverDetails | SavedSeasonRailcard>(
  saverDetails: Details,
) => ({
  code: RailcardCodes.SIXTEEN_SEVENTEEN,
  label: RailcardTypes.SIXTEEN_SEVENTEEN,
  isSeason: true,
  quantity: 1,
  saverDetails,
});

type CustomerId = string | number;

/** Undefined when the request fails: the form works without them. */
export const getSeasonRailcards = async (customerId?: CustomerId | null) => {
  if (!customerId) return undefined;
  try {
    const { data } = await apiGateway.get(
      `/customers/${encodeURIComponent(customerId)}/season-railcards`,
    );
    return fields
      .records<SavedSeasonRailcard>(data.result)
      .filter(({ state }) => state !== 'DELETED');
  } catch {
    return undefined;
  }
};

type Holder = {
  readonly firstName: string;
  readonly lastName: string;
  readonly railcardNumber: string;
  readonly expiryDate: string;
};

/**
 * Saves a railcard to the account. The back end refuses wrong details and railcards already saved.
 */
export const postRailcards = async ({
  customerId,
  railcards,
  isSeason,
  ...holder
}: Holder & {
  readonly customerId: CustomerId;
  readonly railcards: readonly Pick<RailcardSelection, 'code'>[];
  readonly isSeason: boolean;
}) => {
  const { firstName, lastName, railcardNumber, expiryDate } = holder;
  try {
    await confirmChange(
      () =>
        postFiles(`/customers/${encodeURIComponent(customerId)}/railcards`, {
          firstName,
          lastName,
          isSeason,
          railcardNumber,
          expiryDate,
          railcardCode: railcards.map(({ code }) => code),
        }),
      {
        read: () => getSeasonRailcards(customerId),
        isDone: (saved = []) => saved.some((one) => one.railcardNumber === railcardNumber),
        key: ['saveRailcard', customerId, holder],
      },
    );
    return { error: false };
  } catch {
    return { error: true };
  }
};

export const postValidateRailcards = async (holder: Holder) => {
  const { data } = await apiGateway.post<{ result?: { isValid?: boolean } }>(
    '/customers/season-railcards/validate',
    holder,
  );
  return data;
};
