import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Keyboard, Switch } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { readProfileError, useProcedures } from '@/services/procedures';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';
import { SubmitButton } from '@/shell/components/SubmitButton';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { Button, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { DetailsForm, type DetailsFormHandle } from '../rider-details/DetailsForm';
import { detailNames, findFirstInvalidDetail } from '../rider-details/riderDetails';
import { DeleteAccountSheet } from './DeleteAccountSheet';

type Profile = { firstName: string; lastName: string; email: string; sendEmails: boolean };

export function ProfileEditScreen() {
  const { t, i18n } = useAppTranslation();
  const { user } = useAuth();
  const procedures = useProcedures();
  const userInfo = useQuery(
    procedures.userInfo.queryOptions(undefined, { enabled: !!user.userToken }),
  );
  const updateUserInfo = useMutation(procedures.updateUserInfo.mutationOptions());
  const [edits, setEdits] = useState<Partial<Profile>>({});
  const [hasUnsavedEdits, setHasUnsavedEdits] = useState(false);
  const form = useRef<DetailsFormHandle>(null);
  const [isDeleteSheetOpen, setDeleteSheetOpen] = useState(false);
  useShownBackButton();

  const saved = userInfo.data;
  const profile: Profile = {
    firstName: saved?.firstName ?? '',
    lastName: saved?.lastName ?? '',
    email: saved?.email ?? '',
    sendEmails: saved ? !!saved.sendEmails : true,
    ...edits,
  };

  function edit(change: Partial<Profile>) {
    // Autofill may change several fields before the next render, so build on the latest edits.
    setEdits(latest => ({ ...latest, ...change }));
    setHasUnsavedEdits(true);
  }

  async function sendProfile() {
    const body = { ...profile, email: profile.email.trimEnd() };
    try {
      await updateUserInfo.mutateAsync({ body, language: i18n.language });
    } catch (error) {
      void Analytics.track('User Settings Update Error', failureDetails(error));
      throw new Error(readProfileError(error), { cause: error });
    }
  }

  /** Shows the profile as the server has stored it, unless the rider has edited it again since. */
  async function showStoredProfile() {
    const { isSuccess } = await userInfo.refetch();
    if (isSuccess) setEdits(latest => (latest === edits ? {} : latest));
  }

  const { submit: save, isSubmitting: isSaving } = useSubmit(async () => {
    Keyboard.dismiss();
    await sendProfile();
    void showStoredProfile();
    setHasUnsavedEdits(false);
    showToast({
      type: 'success',
      title: t('settingsupdated'),
      message: t('settingsupdatedsuccessfully'),
    });
  });

  function handleConfirmChanges() {
    const invalidField = findFirstInvalidDetail(profile);
    if (!invalidField) return void save();
    // Only edited fields show their error, so this counts the field as edited.
    edit({ [invalidField]: profile[invalidField] });
    form.current?.focus(invalidField);
  }

  function askToDelete() {
    Keyboard.dismiss();
    setDeleteSheetOpen(true);
  }

  return (
    <>
      <UniversalBackButton />
      <PageContainer loading={userInfo.isPending}>
        <DetailsForm
          ref={form}
          fields={{
            firstName: { label: t('firstname'), placeholder: t('user.firstNamePlaceholder') },
            lastName: { label: t('lastname'), placeholder: t('user.lastNamePlaceholder') },
            email: { label: t('emailaddress'), placeholder: t('user.emailPlaceholder') },
          }}
          values={profile}
          validatedFields={detailNames.filter(name => name in edits)}
          onEdit={(name, text) => edit({ [name]: text })}
          isReadOnly={isSaving}
        >
          <Row alignItems="center" justifyContent="space-between" gap={12}>
            <Text flexShrink={1} fontWeight={500} fontSize={getResponsiveFontSize('label')}>
              {t('emailnotifications')}
            </Text>
            <Switch
              accessibilityLabel={t('emailnotifications')}
              {...switchColors}
              disabled={isSaving}
              value={profile.sendEmails}
              onValueChange={sendEmails => edit({ sendEmails })}
            />
          </Row>
          {hasUnsavedEdits && (
            <SubmitButton
              isBusy={isSaving}
              busyText={t('user.updating')}
              onPress={handleConfirmChanges}
            >
              {t('user.confirmChanges')}
            </SubmitButton>
          )}
          <Button
            backgroundColor="transparent"
            borderWidth={0}
            color={brand.darkRed}
            disabled={isSaving}
            onPress={askToDelete}
          >
            {t('deleteaccount')}
          </Button>
        </DetailsForm>
      </PageContainer>
      <DeleteAccountSheet isOpen={isDeleteSheetOpen} onClose={() => setDeleteSheetOpen(false)} />
    </>
  );
}

const switchColors = {
  trackColor: { false: brand.fieldBorder, true: brand.lightGreen },
  thumbColor: 'white',
  // react-native-web ignores `thumbColor` while the switch is on.
  activeThumbColor: 'white',
};
