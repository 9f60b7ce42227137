import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { Card } from '@/components/layout/Card';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ModalPage } from '@/components/modals/ModalPage';
import { BulletinType } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ErrorOutline, InfoCircle, WarningOutline } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BulletinHead } from './BulletinHead';
import { getLiveBulletinType, type LiveNotice } from './bulletinRules';

interface BulletinsModalProps {
  /** Opens the list when pressed. */
  children: ReactNode;
  bulletins: readonly (string | LiveNotice)[];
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
  const close = () => setIsVisible(false);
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
            <Notice key={place} testID={`BULLETIN_${place}`}>
              <NoticeHead
                type={
                  typeof bulletin === 'string'
                    ? BulletinType.DISRUPTION
                    : getLiveBulletinType(bulletin)
                }
              />
              <HTMLRenderer source={typeof bulletin === 'string' ? bulletin : bulletin.message} />
            </Notice>
          ))}
        </List>
      </ModalPage>
    </>
  );
};

const NoticeHead = ({ type }: { type: BulletinType }) => {
  const { icon } = useTheme().semantic;
  const { Icon, colour } = {
    [BulletinType.INFORMATION]: { Icon: InfoCircle, colour: icon.primary },
    [BulletinType.DISRUPTION]: { Icon: WarningOutline, colour: icon.notice },
    [BulletinType.ALERT]: { Icon: ErrorOutline, colour: icon.negative },
  }[type];
  return (
    <BulletinHead type={type}>
      <Icon width={22} height={22} color={colour} />
    </BulletinHead>
  );
};

const List = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Notice = styled(Card)(({ theme }) => ({ gap: theme.margins.sm }));
