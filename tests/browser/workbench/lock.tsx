import { useState } from 'react';
import { Button, Text, View } from 'react-native';

import { LockModule, useLockReport } from '@/services/locks';

export default function Lock() {
  const [said, setSaid] = useState('nothing');
  useLockReport(true, setSaid);

  async function unlock() {
    setSaid('nothing');
    try {
      await LockModule.unlock('AXA-1', 'key', 'pass', false);
    } catch (error) {
      setSaid(String(error));
    }
  }

  return (
    <View>
      <Text>The lock said: {said}</Text>
      <Button title="Unlock" onPress={unlock} />
    </View>
  );
}
