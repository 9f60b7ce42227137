import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { PdfModal } from '@/components/modals/PdfModal';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { getConfig } from '@/services/settings/settingsSlice';
import { useSelector } from '@/store/hooks';
import { PriorityCard } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { Requirements } from './Requirements';

type NameOf<Id> = Id extends `disabilityCardSchemesScreen.priority.welcome.${infer Name}`
  ? Name
  : never;

const showCriteria = openInMenu(Routes.PRIORITY_SEAT_CRITERIA);

/** Introduces the card, and what an application needs. */
export const PrioritySeatWelcome = () => {
  const formatMessage = useFormatMessage();
  const { appDisplayName } = useConfig();
  const { documents } = useSelector(getConfig);
  const getText = (name: NameOf<MessageId>) =>
    formatMessage(`disabilityCardSchemesScreen.priority.welcome.${name}`, {
      brand: appDisplayName,
    });

  return (
    <Screen titleSRLabel={getText('buttonCta')}>
      <Card>
        <Picture>
          <PriorityCard aria-hidden resizeMode="contain" style={{ width: 270, height: 171 }} />
        </Picture>
        <BodyText>{getText('description')}</BodyText>
        <PdfModal
          pdfUrl={documents.prioritySeatMoreInfoUrl ?? undefined}
          srTrigger={getText('moreInfo.sr.trigger')}
          title={getText('moreInfo.title')}
          close={getText('moreInfo.close')}
          error={getText('moreInfo.error')}
        >
          <LinkText>{getText('moreInfo')}</LinkText>
        </PdfModal>
        <BodyText>{getText('warning')}</BodyText>
        <Requirements
          texts={[getText('requirement.1'), getText('requirement.2'), getText('requirement.3')]}
          onExplain={showCriteria}
        />
        <PrimaryButton onPress={() => navigate(Routes.PRIORITY_SEAT_NAVIGATION)}>
          {getText('buttonCta')}
        </PrimaryButton>
      </Card>
    </Screen>
  );
};

const Picture = styled.View({ alignItems: 'center' });

const LinkText = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
