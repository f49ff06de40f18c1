/*
 * Renders useChatRoomSocket for one room with a hand-made socket, and checks which incoming
 * messages reach its handler.
 */
import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { ChatContext } from './ChatContext';
import { useChatRoomSocket } from './useChatRoomSocket';

it('hears nothing of the room that was left just now', () => {
  // Holds one listener for each event name, which is enough because the hook registers just one
  // for each.
  const listeners: Record<string, (value: unknown) => void> = {};
  const socket = {
    on: (event: string, listener: () => void) => (listeners[event] = listener),
    off: jest.fn(),
    emit: jest.fn(),
  };
  // Both `connected` and a socket are needed, or the hook's effect returns before it registers
  // anything.
  const value = { connected: true, socket, send: jest.fn(), drafts: {} } as never;
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(ChatContext, { value }, children);
  const onMessage = jest.fn();
  const others = {
    onSeen: jest.fn(),
    onTyping: jest.fn(),
    onJoined: jest.fn(),
    onRefused: jest.fn(),
  };
  renderHook(() => useChatRoomSocket({ roomId: 'bakery', onMessage, ...others }), { wrapper });

  // Names another room than "bakery" and is dropped. The third message names none, so the hook
  // counts it as one of the open room.
  listeners.message?.({ _id: '1', chatRoomId: 'night', message: 'Between us' });
  listeners.message?.({ _id: '2', chatRoomId: 'bakery', message: 'Hi' });
  // Not every service says where it was written.
  listeners.message?.({ _id: '3', message: 'All' });
  expect(onMessage.mock.calls.map(([{ _id }]) => _id)).toEqual(['2', '3']);
});
