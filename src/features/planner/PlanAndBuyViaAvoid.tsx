/*
 * Lets the customer add, change or remove one station to travel via or to avoid. The choice lives
 * in the store as a single record whose avoid flag tells the two apart, so the wording, the search
 * type and the delete label all follow from it. Hiding the row does not clear the record.
 */
import { SelectStationModal } from '@/components/stations/SelectStationModal';
import { BaseText } from '@/components/text/BaseText';
import { StationTypes } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { Cross, PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { removeStationViaAvoid, setStationViaAvoid } from './journeyPlannerOperations';
import { getJourneyPlanner } from './journeyPlannerSelectors';

/** The station to travel via or to avoid. When hidden it still takes up its space. */
export const PlanAndBuyViaAvoid = ({ isHidden }: { isHidden: boolean }) => (
  <Row>{!isHidden && <ViaAvoid />}</Row>
);

/**
 * A component of its own, so it reads the store only while the row is visible.
 */
const ViaAvoid = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { text } = useTheme().semantic;
  const { viaAvoid } = useSelector(getJourneyPlanner).stations;
  // Without a station, or without the flag, the search starts as via.
  const isAvoid = viaAvoid?.avoid ?? false;
  const via = formatMessage('planScreen.widget.viaAvoidLabelLeft');
  const avoid = formatMessage('planScreen.widget.viaAvoidLabelRight');

  return (
    <>
      <Picker>
        <SelectStationModal
          type={isAvoid ? StationTypes.AVOID : StationTypes.VIA}
          showViaAvoidToggle
          viaAvoidToggleLabelLeft={via}
          viaAvoidToggleLabelRight={avoid}
          searchButtonSRLabel={formatMessage('planScreen.widget.sr.viaAvoidSelected', {
            isStationSelected: Boolean(viaAvoid),
            station: viaAvoid?.name,
            viaAvoid: isAvoid ? avoid : via,
          })}
          onSelectStation={(station) => dispatch(setStationViaAvoid(station))}
        >
          <Trigger>
            {!viaAvoid && <PlusNew width={18} height={18} color={text.white} />}
            <Text>
              {viaAvoid
                ? formatMessage('planScreen.widget.viaAvoidSelected', {
                    avoid: isAvoid,
                    station: viaAvoid.name,
                  })
                : formatMessage('planScreen.widget.viaAvoidButton')}
            </Text>
          </Trigger>
        </SelectStationModal>
      </Picker>
      {viaAvoid && (
        <Delete
          role="button"
          aria-label={formatMessage('planScreen.widget.sr.viaAvoidDelete', { isAvoid })}
          onPress={() => dispatch(removeStationViaAvoid())}
        >
          <Cross width={20} height={20} color={text.white} />
        </Delete>
      )}
    </>
  );
};

/**
 * The minimum height equals that of the trigger, so an empty row keeps the page from jumping when
 * the tab changes.
 */
const Row = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  minHeight: 44,
});

/**
 * Lets a long station name give way to the delete button beside it.
 */
const Picker = styled.View({ flexShrink: 1 });

const Trigger = styled.View({ flexDirection: 'row', alignItems: 'center', minHeight: 44 });

const Text = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
}));

/**
 * A touch area of 44 around an icon of 20 leaves 12 on each side; the negative margin takes that
 * back on the right, so the icon lines up with the edge of the row.
 */
const Delete = styled.Pressable({
  alignItems: 'center',
  justifyContent: 'center',
  width: 44,
  height: 44,
  marginRight: -12,
});
