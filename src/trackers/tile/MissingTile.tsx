import { useDispatch } from 'react-redux';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { invitationTitleLook } from './InvitationTile';
import {
  TileCard,
  type TileHabit,
  TileHeaderRow,
  TileIcon,
  TilePlaceholder,
  TileTitle,
} from './tileParts';

interface MissingTileProps {
  habit: TileHabit;
  title: string;
  height: number;
  hasFailed: boolean | undefined;
  /** Gives the title the same quiet look as in the `InvitationTile`s around it. */
  isInvitation?: boolean;
}

const filling = { flexGrow: 1, padding: 0, paddingTop: 8 };

/**
 * The placeholder for a tracker's tile whose data for the day hasn't loaded. "Try again" reloads all trackers, as pull
 * to refresh on Today does: that also creates the tracker's profile if it is missing.
 */
export function MissingTile({ habit, title, height, hasFailed, isInvitation }: MissingTileProps) {
  const dispatch = useDispatch();
  if (!hasFailed) return <TilePlaceholder $height={height} />;
  return (
    <TileCard style={{ minHeight: height }}>
      <TileHeaderRow>
        <TileIcon habit={habit} />
        <TileTitle testId={`${habit}-not-loaded`} {...(isInvitation && invitationTitleLook)}>
          {title}
        </TileTitle>
      </TileHeaderRow>
      <NotLoaded style={filling} onRetry={() => dispatch(FETCH_USER_EXTRA_DATA.TRIGGER())} />
    </TileCard>
  );
}
