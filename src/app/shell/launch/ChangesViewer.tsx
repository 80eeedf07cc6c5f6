/*
 * Renders release notes as a horizontal paged list and reports the page on which a swipe comes to
 * rest. The caller keeps the current page: scroll offsets come in, and whole page numbers, counted
 * from 0, go out through the callback. The arithmetic holds only while each page is exactly as
 * wide as the popup.
 */
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import styled from 'styled-components/native';
import type { UpdateNote } from '@/app/member/remoteConfig/record';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { infoPopupWidth } from './infoPopupWidth';

const Page = styled.ScrollView`
  width: ${infoPopupWidth}px;
  padding: 0 ${paddings.large}px;
`;

const Change = styled.View`
  flex-direction: row;
  margin-top: ${paddings.small}px;
`;

const Bullet = styled.View`
  width: 4px;
  height: 4px;
  margin: 6px 8px 0 0;
  border-radius: 2px;
  background-color: ${colors.black};
`;

const ChangeText = styled(CaptionText).attrs({ color: 'charcoal', weight: 'regular' })`
  flex: 1;
`;

interface ChangesViewerProps {
  notes: UpdateNote[];
  onPageChange: (page: number) => void;
}

/** One page for each note, to be swiped through. */
export function ChangesViewer({ notes, onPageChange }: ChangesViewerProps) {
  // Runs on scroll events, so the same page can be reported several times in a row; the callback
  // must tolerate repeats.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // At a width of 300, an offset of 600 gives position 2, which is reported; 450 gives 1.5,
    // which is 0.5 from the nearest page and is not.
    const position = nativeEvent.contentOffset.x / infoPopupWidth;
    const page = Math.round(position);
    // While a swipe is between two pages, the progress dots don't change.
    if (Math.abs(position - page) <= 0.05) onPageChange(page);
  };

  return (
    <FlatList
      {...unspokenTestProps(testIDs.whatsNew.changesViewer)}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      data={notes}
      keyExtractor={({ title }) => title}
      renderItem={({ item }) => <UpdateLogSection note={item} />}
    />
  );
}

/**
 * A note without items shows just its message. The text of an item is its key, so the items of one
 * note must differ.
 */
function UpdateLogSection({ note: { message, items = [] } }: { note: UpdateNote }) {
  return (
    <Page nestedScrollEnabled>
      <TextH3>{message}</TextH3>
      {items.map((item) => (
        <Change key={item}>
          <Bullet />
          <ChangeText>{item}</ChangeText>
        </Change>
      ))}
    </Page>
  );
}
