import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { ErrorOutline, InfoCircle, WarningOutline } from '@/theme/icons/alerts';
import { Hide, Show } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getMessagesIsMessageHidden, toggleMessage } from '../messagesWidgetSlice';
import {
  isAttentionMessage,
  isInfoMessage,
  isWarningMessage,
  type ServiceMessage,
} from '../serviceMessages';

interface BannerModalProps {
  readonly banner: ServiceMessage;
  /** Opens the message when pressed. */
  readonly children: ReactNode;
}

/** The whole message, with a switch that takes it off Home. */
export const BannerModal = ({ banner, children }: BannerModalProps) => {
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        role="link"
        aria-label={formatMessage('messagesScreen.bannerModal.sr.trigger', {
          type: banner.messageType,
          title: banner.title,
        })}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isOpen} onClose={close} label={banner.title}>
        <NavigationHeader
          titleSRLabel={banner.title}
          goBackSRLabel={formatMessage('messagesScreen.bannerModal.sr.goBack')}
          onGoBackPressed={close}
          rightSection={<ShownSwitch banner={banner} />}
        />
        <Content>
          <Card>
            <Heading>
              <TypeIcon banner={banner} />
              <Title>{banner.title}</Title>
            </Heading>
            <HTMLRenderer source={banner.summary} />
          </Card>
        </Content>
      </ModalPage>
    </>
  );
};

const ShownSwitch = ({ banner }: Pick<BannerModalProps, 'banner'>) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const hidden = useSelector((state) => getMessagesIsMessageHidden(state, banner.id));
  const Icon = hidden ? Hide : Show;
  return (
    <Pressable
      role="switch"
      aria-checked={!hidden}
      aria-label={formatMessage('messagesScreen.bannerModal.sr.toggle', { hidden })}
      hitSlop={15}
      onPress={() => dispatch(toggleMessage(banner))}
    >
      <Icon width={30} height={30} />
    </Pressable>
  );
};

const TypeIcon = ({ banner }: Pick<BannerModalProps, 'banner'>) => {
  const { icon } = useTheme().semantic;
  if (isInfoMessage(banner)) {
    return <InfoCircle width={24} height={24} color={icon.primary} />;
  }
  if (isWarningMessage(banner)) {
    return <WarningOutline width={24} height={24} color={icon.notice} />;
  }
  return isAttentionMessage(banner) ? (
    <ErrorOutline width={24} height={24} color={icon.negative} />
  ) : null;
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  rowGap: theme.margins.md,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Heading = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Title = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textTransform: 'capitalize',
}));
