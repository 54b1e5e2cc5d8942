import { useState, type ComponentProps } from 'react';

import { StarRating } from '@/shell/components/StarRating';
import { Column, Text } from '@/theme';

import type { Story, StoryFile } from '../storyList';

type Args = ComponentProps<typeof StarRating>;
type StarStory = Story<Args>;

const file: StoryFile<Args> = {
  title: 'Components/StarRating',
  component: StarRating,
  decorators: [
    story => (
      <Column
        flex={1}
        alignItems="center"
        justifyContent="center"
        padding={20}
        backgroundColor="#f5f5f5"
      >
        {story}
      </Column>
    ),
  ],
};
export default file;

// oxlint-disable-next-line no-console -- stories show their actions to the developer
const onRatingChange = (rating: number) => console.log('Rating changed to', rating);

function InteractiveRating() {
  const [rating, setRating] = useState(3);
  return (
    <Column width="100%" gap={20} alignItems="center">
      <StarRating rating={rating} onRatingChange={setRating} />
      <Text fontSize={18}>Current Rating: {rating}</Text>
    </Column>
  );
}

export const DefaultInteractive: StarStory = {
  args: { rating: 3 },
  render: () => <InteractiveRating />,
};

export const PreFilled5Stars: StarStory = { args: { rating: 5, onRatingChange } };
export const PreFilled3Stars: StarStory = { args: { rating: 3, onRatingChange } };
export const EmptyStars: StarStory = { args: { rating: 0, onRatingChange } };

export const DisabledRating: StarStory = {
  render: () => (
    <Column width="100%" gap={10}>
      <StarRating rating={4} disabled />
      <Text color="$color11" textAlign="center">
        This rating is disabled
      </Text>
    </Column>
  ),
};

export const CustomSizeSmall: StarStory = { args: { rating: 4, size: 24, onRatingChange } };
export const CustomSizeLarge: StarStory = { args: { rating: 3, size: 64, onRatingChange } };
export const CustomColorRed: StarStory = { args: { rating: 4, color: '#FF0000', onRatingChange } };
export const CustomColorBlue: StarStory = { args: { rating: 3, color: '#0066CC', onRatingChange } };

export const DisabledWithCustomColor: StarStory = {
  args: { rating: 5, disabled: true, color: '#4CAF50' },
};

export const MultipleRatings: StarStory = {
  render: () => (
    <Column width="100%" gap={20}>
      {[
        { label: 'Overall Experience', rating: 4 },
        { label: 'Equipment Quality', rating: 5 },
        { label: 'Customer Service', rating: 3 },
      ].map(({ label, rating }) => (
        <Column key={label} gap={8}>
          <Text fontWeight={700}>{label}</Text>
          <StarRating rating={rating} onRatingChange={onRatingChange} />
        </Column>
      ))}
    </Column>
  ),
};

export const SizeComparison: StarStory = {
  render: () => (
    <Column width="100%" gap={20} alignItems="center">
      {[
        { label: 'Size: 24px', size: 24 },
        { label: 'Size: 48px (default)', size: 48 },
        { label: 'Size: 64px', size: 64 },
      ].map(({ label, size }) => (
        <Column key={label} width="100%" gap={8} alignItems="center">
          <Text>{label}</Text>
          <StarRating rating={4} size={size} onRatingChange={onRatingChange} />
        </Column>
      ))}
    </Column>
  ),
};
