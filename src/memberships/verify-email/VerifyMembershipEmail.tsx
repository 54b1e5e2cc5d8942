import { useMutation } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  type TextInput,
} from 'react-native';

import { useAppTranslation } from '@/localisation';
import { isWrongEmailCode, useProcedures } from '@/services/procedures';
import { UniversalBackButton, useBackButton } from '@/shell/back-button';
import { LinkText } from '@/shell/components/LinkText';
import { PageContainer } from '@/shell/components/PageContainer';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { showErrorToast, showToast } from '@/shell/toast';
import { Column, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';
