import { DRClaimState } from '@/config/delayRepay';
import type { MessageId } from '@/i18n/dictionary';
import type { Theme } from '@/theme/theme';

interface StateLook {
  readonly text: MessageId;
  readonly color: keyof Pick<
    Theme['semantic']['text'],
    'secondary' | 'disabled' | 'positive' | 'negative'
  >;
  readonly states: readonly DRClaimState[];
}

const looks: readonly StateLook[] = [
  {
    text: 'drClaimsScreen.state.new',
    color: 'secondary',
    states: [DRClaimState.NEW, DRClaimState.SEASON_NEW],
  },
  {
    text: 'drClaimsScreen.state.referred',
    color: 'secondary',
    states: [DRClaimState.REFERRED],
  },
  {
    text: 'drClaimsScreen.state.pending',
    color: 'disabled',
    states: [
      DRClaimState.PENDING,
      DRClaimState.SEASON_PENDING,
      DRClaimState.IN_PROGRESS,
      DRClaimState.CONFIRMED,
      DRClaimState.AWAITING_INFORMATION,
      DRClaimState.CHARITY_PAYOUT_PROCESSING,
    ],
  },
  {
    text: 'drClaimsScreen.state.approved',
    color: 'positive',
    states: [
      DRClaimState.APPROVED,
      DRClaimState.COMPLETE,
      DRClaimState.CHARITY_PAYOUT_APPROVED,
      DRClaimState.CHARITY_PAYOUT_COMPLETE,
    ],
  },
  {
    text: 'drClaimsScreen.state.rejected',
    color: 'negative',
    states: [
      DRClaimState.INVALID,
      DRClaimState.REJECTED,
      DRClaimState.AUTO_DECLINED,
      DRClaimState.AUTO_DECLINED_ACKED,
      DRClaimState.CHARITY_PAYOUT_REJECTED,
    ],
  },
  {
    text: 'drClaimsScreen.state.expired',
    color: 'negative',
    states: [DRClaimState.AUTO_EXPIRED, DRClaimState.AUTO_EXPIRED_ACKED],
  },
];

/** How the list shows a claim's state; one that the app does not know is not shown. */
export const getStateLook = (state?: DRClaimState) =>
  looks.find(({ states }) => state !== undefined && states.includes(state));

/** Whether the claim's amount is settled. */
export const isApproved = (state?: DRClaimState) =>
  getStateLook(state)?.text === 'drClaimsScreen.state.approved';
