import { type ReactElement, type ReactNode, useState } from 'react';
import { Animated, LayoutAnimation, Pressable, View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useOpenness } from './useOpenness';

type CollapsibleProps = {
  heading?: string;
  subheading?: string;
  /** Mounted only while the section is open. */
  children?: ReactNode;
  initialToggled?: boolean;
  onToggle?: () => void;
  /** Milliseconds. */
  animationDuration?: number;
  hasBorders?: boolean;
  headingBold?: boolean;
  headingMedium?: boolean;
  headingLabelColor?: string;
  headingIconColor?: string;
  icon?: ReactElement;
  /** Puts the caret directly after the heading. */
  leftIcon?: boolean;
  centerHeading?: boolean;
  /** Aligns the heading to the left instead of the centre. */
  leftHeading?: boolean;
  responsiveHeading?: boolean;
  ignoreHeightStyle?: boolean;
  transparentBackground?: boolean;
};

/** A section that opens and closes when its heading is pressed. */
export const Collapsible = ({
  heading,
  subheading,
  children,
  initialToggled = false,
  onToggle,
  animationDuration,
  hasBorders = true,
  headingBold = false,
  headingMedium = false,
  headingLabelColor,
  headingIconColor,
  icon,
  leftIcon = false,
  centerHeading = true,
  leftHeading = false,
  responsiveHeading = false,
  ignoreHeightStyle = false,
  transparentBackground = false,
}: CollapsibleProps) => {
  const formatMessage = useFormatMessage();
  const { collapsibleAnimationDuration } = useConfig();
  const duration = animationDuration || collapsibleAnimationDuration;
  const [isOpen, setIsOpen] = useState(initialToggled);
  const openness = useOpenness(isOpen, duration);

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.create(duration, 'easeInEaseOut', 'opacity'));
    setIsOpen(!isOpen);
    onToggle?.();
  };

  const lowerCorner = openness.interpolate({ inputRange: [0, 1], outputRange: [6, 0] });
  const angle = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  const minHeight = ignoreHeightStyle || responsiveHeading ? undefined : hasBorders ? 40 : 30;

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={formatMessage('collapsible.heading', {
          heading: heading || 'collapsible',
          toggled: isOpen,
        })}
        onPress={toggle}
      >
        <Box
          $hasBorders={hasBorders}
          $isOpen={isOpen}
          $isTransparent={transparentBackground}
          $justifyContent={centerHeading ? 'center' : leftHeading ? 'flex-start' : 'space-between'}
          style={{
            minHeight,
            borderBottomLeftRadius: lowerCorner,
            borderBottomRightRadius: lowerCorner,
          }}
        >
          <Content $isNarrow={leftIcon}>
            {icon && <IconBox>{icon}</IconBox>}
            <Texts $isNarrow={leftIcon}>
              <HeadingText
                $color={headingLabelColor}
                $weight={headingBold ? 'bold' : headingMedium ? 500 : 'normal'}
              >
                {heading}
              </HeadingText>
              {!!subheading && <Subheading>{subheading}</Subheading>}
            </Texts>
          </Content>
          <Animated.View style={{ transform: [{ rotate: angle }] }}>
            <DownwardCaret width={15} height={15} color={headingIconColor} $isNarrow={leftIcon} />
          </Animated.View>
        </Box>
      </Pressable>
      {isOpen && <Body $hasBorders={hasBorders}>{children}</Body>}
    </View>
  );
};

const Box = styled(Animated.View)<{
  $hasBorders: boolean;
  $isOpen: boolean;
  $isTransparent: boolean;
  $justifyContent: 'center' | 'flex-start' | 'space-between';
}>(({ theme, $hasBorders, $isOpen, $isTransparent, $justifyContent }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: $justifyContent,
  backgroundColor: $isTransparent ? 'transparent' : theme.semantic.background.component,
  ...($hasBorders && {
    paddingHorizontal: 10,
    // Only matters when the heading wraps or a large font makes it grow.
    paddingVertical: theme.paddings.xs3,
    borderWidth: 1,
    borderBottomWidth: $isOpen ? 0 : 1,
    borderColor: theme.semantic.border.primary,
    borderRadius: 8,
  }),
}));

const Content = styled.View<{ $isNarrow: boolean }>(({ theme, $isNarrow }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  ...($isNarrow ? { flexShrink: 1, marginRight: theme.margins.xs } : { flex: 1 }),
}));

const IconBox = styled.View({ width: 25, height: 25, marginRight: 10 });

const Texts = styled.View<{ $isNarrow: boolean }>(({ $isNarrow }) => ({
  flexGrow: $isNarrow ? 0 : 1,
  flexShrink: 1,
}));

const HeadingText = styled(BaseText)<{ $color?: string; $weight: 'bold' | 500 | 'normal' }>(
  ({ theme, $color, $weight }) => ({
    color: $color ?? theme.semantic.text.secondary,
    fontSize: theme.fontSizes.md,
    fontWeight: $weight,
  }),
);

const Subheading = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.md,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));

const DownwardCaret = styled(Caret)<{ $isNarrow: boolean }>(({ theme, $isNarrow }) => ({
  margin: $isNarrow ? 0 : theme.margins.xs,
  transform: [{ rotate: '90deg' }],
}));

const Body = styled.View<{ $hasBorders: boolean }>(({ theme, $hasBorders }) => ({
  overflow: 'hidden',
  ...($hasBorders && {
    padding: theme.paddings.sm,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: theme.semantic.border.primary,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: theme.semantic.background.component,
  }),
}));
