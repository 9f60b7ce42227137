import type { ComponentType } from 'react';
import { Pressable } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { ArrowShort } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { PictureProps } from '@/theme/ThemeImage';

interface SchemeCardProps {
  title: string;
  srTitle: string;
  description: string;
  image: ComponentType<PictureProps>;
  backgroundColor: string;
  color: string;
  onPress: () => void;
  /** Where to apply if not in the app. */
  actionModalLink?: string;
}

/** A card that can be applied for. */
export const SchemeCard = ({
  title,
  srTitle,
  description,
  image: Logo,
  backgroundColor,
  color,
  onPress,
  actionModalLink,
}: SchemeCardProps) => {
  const content = (
    <>
      <Band style={{ backgroundColor }}>
        <Title style={{ color }}>{title}</Title>
        <Logo aria-hidden resizeMode="contain" style={{ width: 64, height: 48 }} />
      </Band>
      <Panel>
        <BodyText>{description}</BodyText>
        <Action>
          <ActionText>{useFormatMessage()('disabilityCardSchemesScreen.items.cta')}</ActionText>
          <ActionArrow width={24} height={24} />
        </Action>
      </Panel>
    </>
  );
  return actionModalLink ? (
    <ActionModal accessibilityHintUrl={actionModalLink} onAgree={() => openUrl(actionModalLink)}>
      {content}
    </ActionModal>
  ) : (
    <Pressable role="link" aria-label={srTitle} onPress={onPress}>
      {content}
    </Pressable>
  );
};

const Band = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderTopLeftRadius: theme.semantic.radius.m,
  borderTopRightRadius: theme.semantic.radius.m,
}));

const Title = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

const Panel = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderTopWidth: 0,
  borderColor: theme.semantic.border.primary,
  borderBottomLeftRadius: theme.semantic.radius.m,
  borderBottomRightRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Action = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: theme.margins.xs,
}));

const ActionText = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
}));

const ActionArrow = styled(ArrowShort)(({ theme }) => ({ color: theme.semantic.text.title }));
