/** The colours of `CorvalineButton`, the emoji keyboard and the dialog for new conversations. */
export const defaultColorPalette = {
  primary: '#1FB6FF',
  white: '#FFFFFF',
  transparent: '#00000000',
  buttonGray: '#8D929F',
  buttonRed: '#FF4949',
  disabledInput: '#D3D5D8',
  input: '#F3F5F8',
  dark: '#1A1A1A',
  lightGrey: '#8D929F',
  n1000: '#181F2F',
  documentBgr: '#DDDEE54D',
};
