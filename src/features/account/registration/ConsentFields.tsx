import type { Dispatch } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { AuthNote } from '../AuthFrame';
import {
  areOffersBarred,
  type ConsentAction,
  type EmailConsents,
  hasOffers,
  isAgeAsked,
} from './emailConsents';

interface ConsentFieldsProps {
  consents: EmailConsents;
  dispatch: Dispatch<ConsentAction>;
  /** Whether promotions and new products can be chosen apart. */
  hasSeparateOffers?: boolean;
}

/** Asks which e-mails the customer wants, and for their age where the law needs it. */
export const ConsentFields = ({
  consents,
  dispatch,
  hasSeparateOffers = false,
}: ConsentFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { enableSmartcard } = useFeatureFlags();

  const toggle =
    (event: EventsAnalytics, type: `TOGGLE_${string}` & ConsentAction['type']) => () => {
      sendEvent(AnalyticsContentTypes.REGISTER, event);
      dispatch({ type });
    };

  return (
    <>
      {!enableSmartcard && !hasSeparateOffers && (
        <FormCheckboxInput
          label={formatMessage('screens.register3.checkbox.sixteenOrOver')}
          value={consents.isOver16}
          onValueChange={toggle(EventsAnalytics.TAP_IM_16, 'TOGGLE_IS_OVER_16')}
        />
      )}
      <FormCheckboxInput
        label={formatMessage('screens.register3.checkbox.travelUpdates')}
        value={consents.isAskingForTravelUpdate}
        onValueChange={toggle(EventsAnalytics.TAP_TRAVEL_UPDATES, 'TOGGLE_TRAVEL_UPDATE')}
      />
      {hasSeparateOffers ? (
        <>
          <FormCheckboxInput
            label={formatMessage('screens.register3.checkbox.promotions')}
            value={consents.isAskingForPromotions}
            disabled={areOffersBarred(consents)}
            onValueChange={toggle(EventsAnalytics.TAP_PROMOTIONS, 'TOGGLE_PROMOTIONS')}
          />
          <FormCheckboxInput
            label={formatMessage('screens.register3.checkbox.productsAndServices')}
            value={consents.isAskingForNewProducts}
            disabled={areOffersBarred(consents)}
            onValueChange={toggle(EventsAnalytics.TAP_NEW_PRODUCTS_SERVICE, 'TOGGLE_NEW_PRODUCTS')}
          />
        </>
      ) : (
        <FormCheckboxInput
          label={formatMessage('screens.register3.checkbox.productsAndPromotions')}
          value={hasOffers(consents)}
          disabled={areOffersBarred(consents)}
          onValueChange={toggle(
            EventsAnalytics.TAP_NEW_PRODUCTS_AND_PROMOTIONS,
            'TOGGLE_NEW_PRODUCTS_AND_PROMOTIONS',
          )}
        />
      )}
      {isAgeAsked(consents) && (
        <>
          <FormDatePicker
            label={formatMessage('screens.register3.confirmAge')}
            required
            placeholder={formatMessage('screens.register2.dateOfBirth.placeholder')}
            emptyAccessibilityTextKey="screens.register2.dateOfBirth.sr"
            accessibilityValue="photocardForm.dobSelected"
            value={consents.birthdate}
            onConfirm={(date) => dispatch({ type: 'SET_BIRTHDATE', date })}
            maximumDate={getNowDate()}
            errorMessage={consents.birthdateError}
          />
          <AuthNote>{formatMessage('screens.register3.confirmAgeInfo')}</AuthNote>
        </>
      )}
    </>
  );
};
