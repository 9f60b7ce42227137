import type { AssistanceLocation, AssistanceReason } from '@/config/assistedTravel';

export type YesOrNo = 'yes' | 'no';

export interface AccessibilityProfile {
  readonly id?: string | number;
  readonly customerId?: string | number;
  readonly title?: string;
  readonly firstNames?: string;
  readonly surname?: string;
  readonly email?: string;
  readonly contactNumber?: string;
  readonly addressLine1?: string;
  readonly addressLine2?: string;
  readonly town?: string;
  readonly county?: string;
  readonly postCode?: string;
  readonly contactMethod?: 'email' | 'phone';
  readonly assistanceLocation?: AssistanceLocation;
  readonly otherAssistanceLocation?: string;
  readonly reasonForAssistance?: readonly AssistanceReason[];
  readonly otherAssistanceType?: string;
  readonly participateSurvey?: YesOrNo;
  readonly participateImprovementSurvey?: YesOrNo;
  /** Null when the customer was never asked. */
  readonly pushNotify?: boolean | null;
  /** These answers only steer the profile form; the back end does not know them. */
  readonly isWheelchairUser?: boolean;
  readonly isMobilityImpaired?: boolean;
}
