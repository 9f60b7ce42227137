/*
 * Builds the list of welcome slides from a fixed table, leaving out those whose feature is
 * switched off. Each remaining id also selects the translated caption, which is returned twice: as
 * a styled element and as plain text.
 */
import type { ComponentType, ReactElement } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import {
  WelcomeClaim,
  WelcomeDashboard,
  WelcomeDigitalRailcard,
  WelcomeTickets,
} from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { PictureProps } from '@/theme/ThemeImage';

export interface Slide {
  /**
   * Must be unique, as the carousel uses it as the key of the page.
   */
  readonly id: string;
  readonly image: ComponentType<PictureProps>;
  /** The caption. */
  readonly description: ReactElement;
  /** The caption as plain text for screen readers. */
  readonly accessibilityDescription: string;
}

/**
 * The order here is the order on the screen. The const assertion keeps the ids as literal types,
 * so an id without an entry in the table of missing slides is a type error.
 */
const slides = [
  ['digital-railcard', WelcomeDigitalRailcard],
  ['tickets', WelcomeTickets],
  ['dashboard', WelcomeDashboard],
  ['claim', WelcomeClaim],
] as const;

/** The slides about the tenant's features. */
export const useWelcomeSlides = (): readonly Slide[] => {
  const formatMessage = useFormatMessage();
  const { enableDigitalRailcards, enableDelayRepay } = useFeatureFlags();
  // True removes a slide. With railcards on and delay repay off, only the claim slide goes and
  // three remain.
  const isMissing = {
    'digital-railcard': !enableDigitalRailcards,
    tickets: false,
    dashboard: false,
    claim: !enableDelayRepay,
  };
  return slides
    .filter(([id]) => !isMissing[id])
    .map(([id, image]) => {
      // The id becomes part of the message key, so renaming one means renaming its translation:
      // tickets reads welcomeScreen.carousel.slide-tickets.description.
      const caption = formatMessage(`welcomeScreen.carousel.slide-${id}.description`);
      return {
        id,
        image,
        description: (
          <CaptionBlock>
            <Caption>{caption}</Caption>
          </CaptionBlock>
        ),
        accessibilityDescription: caption,
      };
    });
};

const CaptionBlock = styled.View(({ theme }) => ({ padding: theme.paddings.md }));

const Caption = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.lg,
  textAlign: 'center',
}));
