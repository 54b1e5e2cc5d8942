import { Fragment, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { storedKeys } from '@/services/storage/storedKeys';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { Column, Icon, Row, Text } from '@/theme';

import { StoryControls } from './StoryControls';
import { listStories, storyToOpen, type ListedStory } from './storyList';

const STORIES = require.context('./stories', true, /\.stories\.[jt]sx?$/);
const stories = listStories(STORIES);

/** The app's shared components, one at a time, for the people who build them. */
export default function Gallery() {
  const [story, setStory] = useState<ListedStory>();
  const [isListOpen, setIsListOpen] = useState(false);

  useEffect(() => {
    storedKeys.lastOpenedStory
      .read()
      .catch(logFailure)
      .then(lastOpened => setStory(storyToOpen(stories, lastOpened ?? undefined)))
      .catch(logFailure);
  }, []);

  function openStory(next: ListedStory) {
    setStory(next);
    setIsListOpen(false);
    storedKeys.lastOpenedStory.write(next.id).catch(logFailure);
  }

  if (!story) return null;

  return (
    <AdaptiveSafeAreaView includeTop includeBottom={false} style={styles.page}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isListOpen}
        onPress={() => setIsListOpen(!isListOpen)}
      >
        <Row gap="$3" padding="$3" alignItems="center" minHeight="$4">
          <Icon name={isListOpen ? 'close' : 'menu'} />
          <Column flex={1}>
            <Text fontSize="$1" color="$color11">
              {story.title}
            </Text>
            <Text fontWeight={600}>{story.name}</Text>
          </Column>
        </Row>
      </Pressable>
      {isListOpen ? (
        <StoryList currentStory={story} onOpen={openStory} />
      ) : (
        <StoryView key={story.id} story={story} />
      )}
    </AdaptiveSafeAreaView>
  );
}

function StoryList({
  currentStory,
  onOpen,
}: {
  currentStory: ListedStory;
  onOpen: (story: ListedStory) => void;
}) {
  return (
    <ScrollView>
      {stories.map((story, index) => (
        <Fragment key={story.id}>
          {story.title !== stories[index - 1]?.title && (
            <Text accessibilityRole="header" padding="$3" color="$color11">
              {story.title}
            </Text>
          )}
          <Pressable accessibilityRole="button" onPress={() => onOpen(story)}>
            <Text
              paddingHorizontal="$5"
              paddingVertical="$3"
              backgroundColor={story.id === currentStory.id ? '$blue4' : 'transparent'}
            >
              {story.name}
            </Text>
          </Pressable>
        </Fragment>
      ))}
    </ScrollView>
  );
}

function StoryView({ story }: { story: ListedStory }) {
  const [args, setArgs] = useState<object>(story.args ?? {});
  const { component: Component, render, decorators = [], parameters } = story;
  const body = render ? render() : <Component {...args} />;

  return (
    <>
      <Column flex={1}>{decorators.reduce((inner, decorate) => decorate(inner), body)}</Column>
      <StoryControls args={render ? {} : args} onChange={setArgs} notes={parameters?.notes} />
    </>
  );
}

function logFailure(error: unknown) {
  // oxlint-disable-next-line no-console -- for developers only; the gallery goes on without it
  console.log('The last opened story could not be kept', error);
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
