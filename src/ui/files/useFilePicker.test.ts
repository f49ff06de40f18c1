import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { type Dialogs, DialogsContext } from '@/http/DialogsContext';
import { startI18n } from '@/i18n/i18n';
import * as platform from '@/platform/filePicker';
import { useFilePicker } from './useFilePicker';

jest.mock('@/platform/filePicker');
const picker = jest.mocked(platform);

const file = { type: 'application/pdf', name: 'plan.pdf', uri: 'file:///plan.pdf' };
const alert = jest.fn();
const onPicked = jest.fn();

beforeAll(() => startI18n('en'));
beforeEach(() => jest.clearAllMocks());

function usePicker() {
  const dialogs = { alert } as unknown as Dialogs;
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(DialogsContext, { value: dialogs }, children);
  return renderHook(useFilePicker, { wrapper }).result.current;
}

const expectAlert = (message: string) =>
  expect(alert.mock.calls).toEqual([[undefined, { title: 'Error', message, variant: 'error' }]]);

it('accepts a file of just the largest size', async () => {
  picker.pickDocument.mockResolvedValue({ ...file, sizeInBytes: 10_000_000 });
  await usePicker().openFilePicker(onPicked, { maxSize: 10 });
  expect(onPicked).toHaveBeenCalledWith(expect.objectContaining(file));
  expect(alert).not.toHaveBeenCalled();
});

it('refuses a larger one', async () => {
  picker.pickMedia.mockResolvedValue({ ...file, sizeInBytes: 10_000_001 });
  await usePicker().openImageLibrary(onPicked, { maxSize: 10 });
  expect(onPicked).not.toHaveBeenCalled();
  expectAlert('The file size is too large.');
});

it('tells what went wrong', async () => {
  picker.pickDocument.mockRejectedValue(new Error('No storage'));
  await usePicker().openFilePicker(onPicked);
  expectAlert('No storage');
});

it('does nothing after a cancelled choice or a refused camera', async () => {
  picker.pickDocument.mockResolvedValue(undefined);
  picker.requestCameraPermission.mockResolvedValue(false);
  await usePicker().openFilePicker(onPicked, { maxSize: 10 });
  await usePicker().openCamera(onPicked);
  expect(picker.takePhoto).not.toHaveBeenCalled();
  expect(onPicked).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});
