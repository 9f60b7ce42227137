/*
 * Lists the ways to ask for assistance as bulleted rows, with texts from one fixed tenant's
 * dictionary and addresses from the configuration. Each row is an `Item` with a text, a link or
 * both. A link opens its address from the `onAgree` of the modal around it, and some rows depend
 * on whether the configuration has a value for them.
 */
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { AppTenants } from '@/config/tenants';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { isIOS } from '@/platform/system';
import { openUrl } from '@/services/links';
import { Circle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** The back end can offer these ways to all tenants, but only one has the texts. They name no brand. */
const formatMessage = createFormatMessage(generateDictionary(AppTenants.QUINDLE));

/** How to book help with a journey, on any operator's trains. */
export const PassengerAssistanceInfo = () => {
  // `passengerAssistTextNumber` just decides whether its row is shown; the value is not handed to
  // the message. An empty `passengerAssistNationalRailUrl` leaves out the last row.
  const {
    passengerAssistAppIOSUrl,
    passengerAssistAppAndroidUrl,
    passengerAssistUrl,
    passengerAssistNationalRailUrl,
    passengerAssistTextNumber,
  } = useConfig();
  return (
    <List>
      <Text>{formatMessage('stepFreeModal.quindle.assistanceInfo')}</Text>
      <Item
        text={formatMessage('stepFreeModal.quindle.passengerAssistApp')}
        link={formatMessage('stepFreeModal.quindle.appLink')}
        url={isIOS() ? passengerAssistAppIOSUrl : passengerAssistAppAndroidUrl}
      />
      <Item
        text={formatMessage('stepFreeModal.quindle.passengerAssistWebsite')}
        link={formatMessage('stepFreeModal.quindle.websiteLink')}
        url={passengerAssistUrl}
      />
      <Item text={formatMessage('stepFreeModal.quindle.phoneNumber')} />
      {passengerAssistTextNumber && <Item text={formatMessage('stepFreeModal.quindle.text')} />}
      <Item text={formatMessage('stepFreeModal.quindle.textphone')} />
      {passengerAssistNationalRailUrl !== '' && (
        <Item
          link={formatMessage('stepFreeModal.passengerAssist.moreInfo.label')}
          url={passengerAssistNationalRailUrl}
        />
      )}
    </List>
  );
};

/**
 * Text and link are each left out when missing: the phone rows have a text alone, the last row a
 * link alone. `useTheme` is called inside the JSX, which is fine as long as the bullet is drawn on
 * every render; behind a condition it would break the order of hooks.
 */
const Item = ({ text, link, url }: { text?: string; link?: string; url?: string }) => (
  <Row>
    <Bullet>
      <Circle width={6} height={6} color={useTheme().semantic.icon.secondary} />
    </Bullet>
    <Words>
      {text && <Text>{text}</Text>}
      {link && (
        <ActionModal
          modalType="external"
          accessibilityLabel={link}
          accessibilityHintUrl={url}
          onAgree={() => openUrl(url)}
        >
          <Link>{link}</Link>
        </ActionModal>
      )}
    </Words>
  </Row>
);

const List = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

/** As high as a line, so that the bullet stands beside the first one. */
const Bullet = styled.View({ justifyContent: 'center', height: 22 });

/**
 * Text and link are separate children, so a link that does not fit beside the text wraps below it
 * as a whole.
 */
const Words = styled.View({ flex: 1, flexDirection: 'row', flexWrap: 'wrap' });

/**
 * The line height equals the height of `Bullet`, 22. Change both together, or the bullet no longer
 * stands level with the first line.
 */
const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  lineHeight: 22,
}));

/**
 * Built from `Text` while the module loads, so it has to stay below it. The components further up
 * can use these constants because they read them later, when rendering.
 */
const Link = styled(Text)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
}));
