/*
 * Offers the tabs as buttons of equal width and marks the active one with a line and bold text.
 * The choice itself is kept by the caller.
 */
import { BaseText } from '@/components/text/BaseText';
import { LIVE_TABS, type LiveTabs } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface LiveTabSwitchProps {
  tab: LiveTabs;
  onChange: (tab: LiveTabs) => void;
}

export const LiveTabSwitch = ({ tab, onChange }: LiveTabSwitchProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Row>
      {LIVE_TABS.map((one) => {
        // Pressing the active tab calls `onChange` as well, with the value it already has.
        const active = one === tab;
        // The value of the tab is part of the id, so a new entry in `LIVE_TABS` needs a title in
        // the dictionary.
        const title = formatMessage(`liveTab.${one}.title`);
        return (
          <Side
            key={one}
            role="button"
            aria-label={`${title}, ${formatMessage('toggleButton.status.sr', { active })}`}
            onPress={() => onChange(one)}
            $isActive={active}
          >
            <Label allowFontScaling={false} $isActive={active}>
              {title}
            </Label>
          </Side>
        );
      })}
    </Row>
  );
};

const Row = styled.View({ flexDirection: 'row' });

/**
 * The line is 3 thick on both sides and merely transparent on the inactive one, so the labels do
 * not move when the tab changes.
 */
const Side = styled.Pressable<{ $isActive: boolean }>(({ theme, $isActive }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: 44,
  borderBottomWidth: 3,
  borderBottomColor: $isActive ? theme.semantic.icon.white : 'transparent',
}));

/**
 * Weight and line tell the sides apart, as the colour is the same for both.
 */
const Label = styled(BaseText)<{ $isActive: boolean }>(({ theme, $isActive }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md1,
  fontWeight: $isActive ? 700 : 400,
}));
