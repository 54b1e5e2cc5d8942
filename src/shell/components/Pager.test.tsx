import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { Pager } from './Pager';

test('folding and unfolding a phone leads back to the page that was in view', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const pages = ['One', 'Two', 'Three'].map(text => <Text key={text}>{text}</Text>);
  const pager = (width: number) => <Pager width={width} pages={pages} onPage={() => {}} />;
  const reportScroll = (x: number) =>
    fireEvent.scroll(screen.getByText('Two'), { nativeEvent: { contentOffset: { x } } });

  render(pager(360));
  reportScroll(360);
  screen.update(pager(841));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 841, animated: true });

  // Android, which had no room for the old position, may report this before the animation ends.
  reportScroll(239);
  screen.update(pager(360));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 360, animated: true });
});
