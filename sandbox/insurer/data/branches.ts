/**
 * Holds the insurer's branches as short rows and expands them into the records that the app
 * receives. A row's position supplies its id and phone numbers, and its city supplies the area
 * code, so moving a row changes what its branch is known by.
 */
type Row = [city: string, name: string, address: string, latitude: number, longitude: number, fax?: boolean];

// Streets exist so that the map looks right; buildings and numbers are invented (no number begins with 0000).
const rows: Row[] = [
  ['Karachi', 'Clifton Branch', 'Second Floor, Sahil Centre, Khayaban-e-Iqbal, Clifton', 24.8138, 67.0301, true],
  ['Karachi', 'Shahrah-e-Faisal Branch', '4-B Marvi Trade Centre, Shahrah-e-Faisal', 24.8622, 67.0702, true],
  ['Karachi', 'Gulshan Branch', 'Suite 11, Noor Arcade, University Road, Gulshan-e-Iqbal', 24.9204, 67.0932],
  ['Karachi', 'North Nazimabad Branch', 'Block H, Zeenat Plaza, North Nazimabad', 24.9394, 67.0469],
  ['Karachi', 'Saddar Branch', 'First Floor, Old Mint Building, Abdullah Haroon Road', 24.8569, 67.0257, true],
  ['Karachi', 'Korangi Branch', 'Plot 19, Korangi Industrial Area, Sector 23', 24.8377, 67.1228],
  ['Lahore', 'Gulberg Branch', '27-C Chinar Heights, Main Boulevard, Gulberg III', 31.5102, 74.3441, true],
  ['Lahore', 'Mall Road Branch', 'Third Floor, Kashi House, The Mall', 31.5602, 74.3243, true],
  ['Lahore', 'Johar Town Branch', 'G-1 Market, Neelam Arcade, Johar Town', 31.4697, 74.2728],
  ['Lahore', 'Defence Branch', 'Y Block Commercial, Anaar Plaza, Phase III', 31.4784, 74.3832],
  ['Lahore', 'Model Town Branch', 'Link Road, Gulmohar Centre, Model Town', 31.4805, 74.3239],
  ['Mirpur Khas', 'Mirpur Khas Branch', 'Ground Floor, Amb Plaza, Hyderabad Road', 25.5269, 69.0111],
];

/**
 * Written without the leading zero, which the local form adds and the +92 form leaves out. A city
 * in `rows` needs an entry here, or its numbers would contain the word 'undefined'.
 */
const areaCodes: Record<string, string> = { Karachi: '21', Lahore: '42', 'Mirpur Khas': '233' };

/**
 * The first row gets id 1, the contact (021) 0000 1101 and, as it has a fax, (021) 0000 2101. Rows
 * without one have no `branchFax` at all.
 */
export const branches = rows.map(([city, name, address, latitude, longitude, fax], index) => {
  const area = areaCodes[city];
  const extension = String(1101 + index);
  return {
    branchId: index + 1,
    branchName: name,
    branchAddress: `${address}, ${city}`,
    branchContact: `(0${area}) 0000 ${extension}`,
    branchCall: `+92${area}0000${extension}`,
    ...(fax && { branchFax: `(0${area}) 0000 ${index + 2101}` }),
    branchLat: String(latitude),
    branchLong: String(longitude),
    locationCity: city,
  };
});
