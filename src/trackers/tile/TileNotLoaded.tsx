import { useDispatch } from 'react-redux';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { invitationTitleLook } from './InvitationTile';
import { TileCard, type TileHabit, TileHeaderRow, TileIcon, TileTitle } from './tileParts';

interface TileNotLoadedProps {
  habit: TileHabit;
  title: string;
  /** That of its placeholder. */
  height: number;
  /** Its title is then as quiet as those of the invitations around it. */
  isInvitation?: boolean;
}

const filling = { flexGrow: 1, padding: 0, paddingTop: 8 };

/** Tries what a pull on Today tries: the tracker's profile may not have been created either. */
export function TileNotLoaded({ habit, title, height, isInvitation }: TileNotLoadedProps) {
  const dispatch = useDispatch();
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
