/*
 * Wraps any content in a link that opens a page with a list of bulletins. Whether the page is open
 * is kept here, so the caller just supplies the content to press and the bulletins. Each bulletin
 * becomes a card with a heading for its type and its message rendered as HTML.
 */
import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { BulletinType } from '@/config/journeys';
import {
  getLiveBulletinType,
  type LiveNotice,
} from '@/features/commonJourneys/bulletins/bulletinRules';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ErrorOutline, InfoCircle, WarningOutline } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface BulletinsModalProps {
  /** Opens the list when pressed. */
  children: ReactNode;
  /**
   * A bare string has no severity to judge by and is shown as a disruption. For a notice,
   * `getLiveBulletinType` picks the type.
   */
  bulletins: readonly (string | LiveNotice)[];
  /**
   * When false, the children are still drawn but pressing them does nothing, and as nothing else
   * sets `isVisible` to true, the page stays closed.
   */
  pressable?: boolean;
  pressableTestId?: string;
  testId?: string;
}

/** All that is known about disruptions at a station or of a train. */
export const BulletinsModal = ({
  children,
  bulletins,
  pressable = true,
  pressableTestId,
  testId = 'BULLETINS_MODAL',
}: BulletinsModalProps) => {
  const title = useFormatMessage()('liveTab.bulletins.title');
  const [isVisible, setIsVisible] = useState(false);
  // Shared by the modal and the back button in its header, so both ways out leave the same state.
  const close = () => setIsVisible(false);
  // The modal stands beside the link and not inside it, so presses on the page are not presses on
  // the link. Cards are numbered from 0 in their test ids, as in `BULLETIN_0`.
  return (
    <>
      <Pressable
        role="link"
        testID={pressableTestId}
        disabled={!pressable}
        onPress={() => setIsVisible(true)}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isVisible} onClose={close} label={title} testID={testId}>
        <NavigationHeader title={title} titleSRLabel={title} onGoBackPressed={close} />
        <List>
          {bulletins.map((bulletin, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: bulletins have no id, and two may be equal
            <Card key={place} testID={`BULLETIN_${place}`}>
              <BulletinHead
                type={
                  typeof bulletin === 'string'
                    ? BulletinType.DISRUPTION
                    : getLiveBulletinType(bulletin)
                }
              />
              <HTMLRenderer source={typeof bulletin === 'string' ? bulletin : bulletin.message} />
            </Card>
          ))}
        </List>
      </ModalPage>
    </>
  );
};

/**
 * The icon, its colour and the name that head a card.
 */
const BulletinHead = ({ type }: { type: BulletinType }) => {
  const { icon } = useTheme().semantic;
  // A new `BulletinType` needs an entry here, because taking `Icon` out of an undefined result
  // would throw.
  const { Icon, colour } = {
    [BulletinType.INFORMATION]: { Icon: InfoCircle, colour: icon.primary },
    [BulletinType.DISRUPTION]: { Icon: WarningOutline, colour: icon.notice },
    [BulletinType.ALERT]: { Icon: ErrorOutline, colour: icon.negative },
  }[type];
  // The name shown is the value of the type itself with its first letter raised, so changing a
  // `BulletinType` value changes the text on screen.
  return (
    <Head>
      <Icon width={22} height={22} color={colour} />
      <TypeName>{type.charAt(0).toUpperCase() + type.slice(1)}</TypeName>
    </Head>
  );
};

/**
 * The gap and padding belong to the scrolled content, while `flex` sizes the frame around it. Put
 * on the frame, the padding would cut off the cards as they scroll.
 */
const List = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Head = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const TypeName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
