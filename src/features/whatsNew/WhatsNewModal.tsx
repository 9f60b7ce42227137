/*
 * Shows the published promotional message in a sheet that slides from the top, with HTML copy, up
 * to two pictures and an optional button. The outer component reads the message and renders
 * nothing without one; the inner one downloads the pictures and holds the sheet back until neither
 * is loading. Both buttons go through `dismiss`, which tracks the event and calls `onClose`.
 * Visibility belongs to the parent, so nothing closes until it changes `isVisible`.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { FullWidthImage } from './FullWidthImage';
import { type PromotionalMessage, usePromotionalMessage } from './promotionalMessage';
import { useLoadImage } from './useLoadImage';

interface WhatsNewModalProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

const HIDE_DURATION = 50;

/**
 * A web link is opened as it stands; other links are split at "|". With the params { adults: 2 },
 * "plan|plan-results" navigates to `plan` with { screen: 'plan-results', params: { adults: 2 } },
 * while "live" passes { adults: 2 } straight to `live`.
 */
const followLink = ({ ctaLink, ctaWebLink, ctaLinkParams }: PromotionalMessage) => {
  // A button without a link still closes the message.
  if (!ctaLink) {
    return;
  }
  if (ctaWebLink) {
    openUrl(ctaLink);
    return;
  }
  const [route, screen] = ctaLink.split('|');
  // The route is published text known only at run time, so the compiler cannot check it against
  // `Routes`.
  navigate(route as Routes, screen ? { screen, params: ctaLinkParams } : ctaLinkParams);
};

/**
 * Kept apart from `MessageModal` because hooks may not follow an early return: the inner component
 * can then call its hooks with a message that is never null.
 */
export const WhatsNewModal = (props: WhatsNewModalProps) => {
  const message = usePromotionalMessage();
  return message && <MessageModal {...props} message={message} />;
};

const MessageModal = ({
  isVisible,
  onClose,
  message,
}: WhatsNewModalProps & { message: PromotionalMessage }) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const { fontSizes, semantic } = useTheme();
  // Stays 0 until the scroll view reports its layout, and pictures take up no space until then.
  const [width, setWidth] = useState(0);
  const primaryImage = useLoadImage(message.primaryImage);
  const secondaryImage = useLoadImage(message.secondaryImage);
  // Must stay below the hooks, which have to run in the same order at every render. A failed
  // download also ends the loading, with an empty string, so the message then appears without that
  // picture.
  if (primaryImage.loading || secondaryImage.loading) {
    return null;
  }

  const { messageTitle, ctaCopy } = message;
  const track = (event: string) => mixpanelTrackEvent(event, { title: messageTitle });
  // The sheet gets the plain `onClose`, so this event is tracked here only for the two buttons.
  const dismiss = () => {
    track(MIXPANEL_PROPERTY.WHATS_NEW_MODAL_MESSAGE_CTA_DISMISSED);
    onClose();
  };
  // Tracks the press before the dismissal and asks the parent to close before the link is
  // followed, so the sheet is already on its way out when the next screen or web page opens.
  const act = () => {
    track(MIXPANEL_PROPERTY.WHATS_NEW_MODAL_MESSAGE_CTA_PRESSED);
    dismiss();
    followLink(message);
  };
  const textOfSize = (fontSize: number) => ({ fontSize, color: semantic.text.primary });

  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      slidesFrom="top"
      hideDuration={HIDE_DURATION}
      ignoresSwipes
      label={messageTitle}
      testID="WHATS_NEW_MODAL"
    >
      <Card>
        <CloseButton
          role="button"
          aria-label={formatMessage('whatsNewModal.close.sr')}
          onPress={dismiss}
        >
          <Cross width={22} height={22} color={semantic.icon.primary} />
        </CloseButton>
        <Scroll onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {!!primaryImage.imageBase64 && (
            <FullWidthImage
              source={primaryImage.imageBase64}
              width={width}
              accessibilityLabel={message.primaryImageText}
            />
          )}
          <Copy>
            <Title role="heading">{messageTitle}</Title>
            <HTMLRenderer source={message.primaryCopy} baseFontStyle={textOfSize(fontSizes.md)} />
          </Copy>
          {!!secondaryImage.imageBase64 && (
            <FullWidthImage
              source={secondaryImage.imageBase64}
              width={width}
              accessibilityLabel={message.secondaryImageText}
            />
          )}
          {!!message.secondaryCopy && (
            <Copy>
              <HTMLRenderer
                source={message.secondaryCopy}
                baseFontStyle={textOfSize(fontSizes.sm4)}
              />
            </Copy>
          )}
        </Scroll>
        {!!ctaCopy && (
          <Footer>
            <PrimaryButton aria-label={ctaCopy} onPress={act}>
              {ctaCopy}
            </PrimaryButton>
          </Footer>
        )}
      </Card>
    </BottomSheet>
  );
};

/**
 * Clips the pictures to the rounded corners, and may shrink so that long copy does not push the
 * card beyond its space.
 */
const Card = styled.View(({ theme }) => ({
  flexShrink: 1,
  overflow: 'hidden',
  borderRadius: theme.radius.sm,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Takes no more height than its content but gives way when space is short, so the copy scrolls
 * while the footer below stays in view.
 */
const Scroll = styled.ScrollView({ flexGrow: 0, flexShrink: 1 });

/**
 * Lies over the scrolling content. It comes before the scroll view in the card, so without the
 * `zIndex` a picture would be drawn on top of it. The radius is half of 40, which makes a circle.
 */
const CloseButton = styled(Pressable)(({ theme }) => ({
  position: 'absolute',
  top: theme.margins.sm,
  right: theme.margins.sm,
  zIndex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  borderRadius: 20,
  backgroundColor: theme.semantic.background.secondary,
}));

const Copy = styled.View(({ theme }) => ({ padding: theme.paddings.lg }));

const Title = styled(BaseText)(({ theme }) => ({
  // Leaves room for the close button, which is beside the title when there is no picture.
  marginHorizontal: 36,
  marginBottom: theme.margins.md,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.xl,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const Footer = styled.View(({ theme }) => ({ padding: theme.paddings.md }));
