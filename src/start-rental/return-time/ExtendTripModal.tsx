import { useState } from 'react';
import { Modal, ScrollView, StyleSheet } from 'react-native';

import { formatTimeFromSeconds, type OpeningHours } from '@/services/format';
import { CloseButton } from '@/shell/components/CloseButton';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { showAlert } from '@/shell/platform/alert';
import { Button, Column, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { chooseDay, type ChosenDays, gregorianLocale } from './calendar';
import { MonthCalendar } from './MonthCalendar';
import { isWithinOpeningHours, needsVexo } from './returnTime';
import { TimeChooser, type ChosenTime } from './TimeChooser';

type ExtendTripModalProps = OpeningHours & {
  visible: boolean;
  onClose: () => void;
  onConfirmDate: (returnAt: Date) => void;
  hasVexo: boolean;
};

/** The dialog where the rider chooses the day and the hour of the return. */
export function ExtendTripModal({
  visible,
  onClose,
  onConfirmDate,
  hasVexo,
  ...hours
}: ExtendTripModalProps) {
  const [days, setDays] = useState<ChosenDays>([]);
  const [time, setTime] = useState<ChosenTime>();
  /** When the rider last changed the day or the time. */
  const [chosenAt, setChosenAt] = useState(() => new Date());
  // Kept here, not in the calendar and the clock: a closed Modal unmounts these.
  const [monthsAhead, setMonthsAhead] = useState(0);
  const [clockHour, setClockHour] = useState<number>();
  const returnAt = toReturnTime(days, time);
  const mustSubscribe = !hasVexo && !!returnAt && needsVexo(returnAt, chosenAt);

  function handleDayPress(day: Date) {
    setDays(chooseDay(days, day));
    setChosenAt(new Date());
  }

  function handleTimeChoice(chosen: ChosenTime) {
    setTime(chosen);
    setChosenAt(new Date());
  }

  function handleConfirm() {
    if (!returnAt) return;
    const now = new Date();
    if (returnAt <= now) {
      showAlert('Please select a time that is still to come.');
      return;
    }
    if (!isWithinOpeningHours(returnAt, hours, now)) {
      const opens = formatTimeFromSeconds(hours.openTime, now);
      const closes = formatTimeFromSeconds(hours.closeTime, now);
      showAlert(`Please select a time between ${opens} and ${closes}.`);
      return;
    }
    onConfirmDate(returnAt);
  }

  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      {/* Guards against a double tap: "Rent" may lie under the button that closes the dialog. */}
      {visible && <GuardNextContent />}
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.middle}>
        <Column style={styles.card}>
          <CloseButton onPress={onClose} style={styles.close} />
          <Text look="cardTitle" accessibilityRole="header" color={brand.navy} marginRight={40}>
            Make it an Adventure.
          </Text>
          <Text color={brand.text} fontSize={13} lineHeight={19}>
            {hasVexo
              ? 'Select your return date and time. \n'
              : 'vexo members can rent for more than 4 hours.\n'}
            Take the kayak anywhere and enjoy!
          </Text>

          <Row gap={8} zIndex={1}>
            <Text style={[styles.field, days.length > 0 && styles.chosen]}>
              {days.map(monthAndDay).join(' - ') || 'Select Date'}
            </Text>
            <TimeChooser
              time={time}
              clockHour={clockHour}
              onClockHourChange={setClockHour}
              onChoose={handleTimeChoice}
              style={styles.field}
            />
          </Row>
          <MonthCalendar
            monthsAhead={monthsAhead}
            onTurnMonth={setMonthsAhead}
            chosenDays={days}
            onPressDay={handleDayPress}
          />

          <Button
            disabled={!returnAt}
            onPress={handleConfirm}
            backgroundColor={brand.coral}
            borderWidth={0}
            minHeight={50}
            borderRadius={15}
          >
            {mustSubscribe ? 'Subscribe & Confirm Date' : 'Confirm Date'}
          </Button>
          {mustSubscribe && (
            <Text color={brand.text} fontSize={12} textAlign="center">
              You will be subscribed to VEXO.
            </Text>
          )}
        </Column>
      </ScrollView>
    </Modal>
  );
}

function toReturnTime(days: ChosenDays, time: ChosenTime | undefined) {
  const day = days.at(-1);
  return day && time && new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.hour);
}

const monthAndDay = (day: Date) =>
  `${day.toLocaleDateString(gregorianLocale, { month: 'short' })} ${day.getDate()}`;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: brand.backdrop },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    width: '100%',
    maxWidth: 400,
    gap: 14,
    padding: 20,
    borderRadius: 20,
    backgroundColor: 'white',
  },
  close: { position: 'absolute', top: 8, right: 8, zIndex: 2 },
  field: {
    flex: 1,
    minHeight: 44,
    paddingVertical: 12,
    borderWidth: 1.5,
    borderColor: brand.line,
    borderRadius: 10,
    fontSize: 13,
    textAlign: 'center',
    color: brand.secondaryText,
  },
  chosen: { borderColor: brand.teal, color: brand.text },
});
