/*
 * Wraps its children in a card that leads to directions in Google Maps. A press goes through
 * ActionModal, and the link is opened only from its onAgree callback. The caller supplies the
 * path, label and contents; the text styles exported at the end are there for such contents.
 */
import type { ReactNode } from 'react';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { Directions } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';

interface DirectionsCardProps {
  children: ReactNode;
  icon?: ReactNode;
  /** The end of the maps service's address for directions. */
  path: string;
  /**
   * Read out for the whole card, so it should say what the children show.
   */
  label: string;
  destination: string;
}

const MAPS_URL = 'https://www.google.com/maps/dir';

/** A stretch between two stations that passengers cover by themselves; a press opens a map. */
export const DirectionsCard = ({
  children,
  icon,
  path,
  label,
  destination,
}: DirectionsCardProps) => {
  // Adds the slashes on both sides itself: the path 'a/b' ends the address as 'dir/a/b/'. Names
  // with spaces or other special characters must come already encoded, as nothing is escaped here.
  const url = `${MAPS_URL}/${path}/`;
  return (
    <ActionModal
      accessibilityLabel={label}
      accessibilityHintUrl={url}
      accessibilityHintDestination={destination}
      onAgree={() => openUrl(url)}
    >
      <Card>
        {icon}
        <Way>{children}</Way>
        <Aside>
          <Directions width={25} height={25} />
          <Strong>{useFormatMessage()('commonJourneyDetails.walkingLeg.directions')}</Strong>
        </Aside>
      </Card>
    </ActionModal>
  );
};

const Card = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Takes the free width, which keeps the directions icon at the right.
 */
const Way = styled.View({ flex: 1 });

const Aside = styled.View({ alignItems: 'center' });

export const Plain = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

export const Strong = styled(Plain)({ fontWeight: 700 });
