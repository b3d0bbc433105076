import { act, renderHook } from '@testing-library/react-native';
import { type ContactField, useContactForm } from './useContactForm';

const fields = ['name', 'email', 'phone'] as const;
const sara = { name: 'Sara Khan', email: 'sara@uno.pk', phone: '03001234567' };

function fillIn(values: Partial<Record<ContactField, string>>, options?: Parameters<typeof useContactForm>[1]) {
  const { result } = renderHook(() => useContactForm(fields, options));
  act(() => {
    for (const field of fields) result.current.change(field, values[field] ?? '');
  });
  return result;
}

test.each([
  [sara, true],
  [{ ...sara, name: '' }, false],
  [{ ...sara, email: 'sara@' }, false],
])('%j: whether it tells how to reach its sender', (values, isComplete) => {
  expect(fillIn(values, { whileTyping: true }).current.isComplete).toBe(isComplete);
});

test.each([
  ['0300 1234567 ', '03001234567'],
  ['+92 (300) 123-4567', '03001234567'],
  ['0300-1234567', '0300-1234567'],
])('what a keyboard or a habit adds is no mistake, and is not sent: %s', (typed, phone) => {
  const { isComplete, given } = fillIn({ name: 'Sana Malik ', email: ' sana@example.com ', phone: typed }).current;
  expect([isComplete, given]).toEqual([true, { name: 'Sana Malik', email: 'sana@example.com', phone }]);
});

test('a field that is filled in wrongly says so at once, or when it is left; an empty one only when it is left', () => {
  const typing = fillIn({ phone: '12' }, { whileTyping: true }).current;
  expect([typing.isWrong('phone'), typing.isWrong('name')]).toEqual([true, false]);
  const leaving = fillIn({ phone: '12' });
  expect(leaving.current.isWrong('phone')).toBe(false);
  act(() => {
    leaving.current.leave('phone');
    leaving.current.leave('name');
  });
  expect([leaving.current.isWrong('phone'), leaving.current.isWrong('name')]).toEqual([true, true]);
});
