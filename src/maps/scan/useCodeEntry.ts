import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';

import { plainDigits } from '@/localisation/plainDigits';

import { createScanFilter } from './scanFilter';
import { extractQrId } from './scanRules';
import type { CheckCode } from './useCodeCheck';

type CodeEntry = { linkedCode?: string; checkCode: CheckCode; isChecking: boolean };

/** Checks the codes that the rider types or scans, and holds the text of the code field. */
export function useCodeEntry({ linkedCode, checkCode, isChecking }: CodeEntry) {
  const [typedCode, setTypedCode] = useState('');
  const [failedCode, setFailedCode] = useState('');
  const [acceptScan] = useState(createScanFilter);

  useFocusEffect(useCallback(() => Keyboard.dismiss, []));

  async function checkAndKeepFailed(code: string) {
    if ((await checkCode(code)) !== 'failed') return;
    // Fills the code into the field for another try, unless the rider is typing a different one there.
    setTypedCode(typed => (typed && typed !== failedCode ? typed : code));
    setFailedCode(code);
  }

  function checkScannedText(text: string) {
    const code = extractQrId(text);
    if (code && acceptScan(code, Date.now(), isChecking)) void checkAndKeepFailed(code);
  }

  function submitTypedCode() {
    const code = plainDigits(typedCode).trim() || linkedCode;
    if (!code || isChecking) return;
    Keyboard.dismiss();
    setTypedCode('');
    void checkAndKeepFailed(code);
  }

  return { typedCode, setTypedCode, submitTypedCode, checkScannedText };
}
