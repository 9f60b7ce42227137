import { CaretButton } from '@/components/buttons/CaretButton';
import { InformationSection } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { JAMSchemeLogo, PriorityCardLogo, SunflowerSchemeLogo } from '@/theme/pictures/pictures';
import { useTheme } from '@/theme/ThemeProvider';
import { SchemeCard } from './SchemeCard';

/** The cards that the operator offers to disabled passengers. */
export const DisabilityCardSchemes = () => {
  const formatMessage = useFormatMessage();
  const flags = useFeatureFlags();
  const { appDisplayName, assistedTravelPriorityCardUrl, assistedTravelSupportUrl } = useConfig();
  const { semantic, disabilityCardSchemesScreen: colours } = useTheme();
  const schemes = [
    {
      name: 'priority',
      isShown: flags.enablePrioritySchemeCard,
      image: PriorityCardLogo,
      opens: Routes.PRIORITY_SEAT_WELCOME,
      actionModalLink: assistedTravelPriorityCardUrl,
    },
    {
      name: 'jam',
      isShown: flags.enableJamSchemeCard,
      image: JAMSchemeLogo,
      opens: Routes.JAM_CARD_CUSTOMER_DETAILS,
    },
    {
      name: 'sunflower',
      isShown: flags.enableSunflowerSchemeCard,
      image: SunflowerSchemeLogo,
      opens: Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS,
    },
  ] as const;

  return (
    <Screen
      title={formatMessage('disabilityCardSchemesScreen.title')}
      titleSRLabel={formatMessage('disabilityCardSchemesScreen.sr.title')}
    >
      {schemes
        .filter(({ isShown }) => isShown)
        .map(({ name, opens, isShown: _isShown, ...scheme }) => {
          const getText = (part: 'title' | 'sr.title' | 'description') =>
            formatMessage(`disabilityCardSchemesScreen.items.${name}.${part}`, {
              brand: appDisplayName,
            });
          return (
            <SchemeCard
              key={name}
              {...scheme}
              title={getText('title')}
              srTitle={getText('sr.title')}
              description={getText('description')}
              backgroundColor={colours[name].backgroundColor}
              color={semantic.text.white}
              onPress={openInMenu(opens)}
            />
          );
        })}
      {flags.enableAssistanceSchemesSupportLink && assistedTravelSupportUrl && (
        <InformationSection title={formatMessage('disabilityCardSchemesScreen.support.header')}>
          <ActionModal
            accessibilityLabel={formatMessage('disabilityCardSchemesScreen.support.cta')}
            accessibilityHintUrl={assistedTravelSupportUrl}
            onAgree={() => openUrl(assistedTravelSupportUrl)}
          >
            <CaretButton label={formatMessage('disabilityCardSchemesScreen.support.cta')} />
          </ActionModal>
        </InformationSection>
      )}
    </Screen>
  );
};
