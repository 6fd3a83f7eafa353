/*
 * Displays the logo in two sizes, then all images and icons by walking through their registries,
 * so a new entry appears here without a change to this code.
 */
import { Image } from 'expo-image';
import { type IconName, icons } from '../icons/icons';
import { Images } from '../images/Images';
import { Logo } from '../images/Logo';
import { Sample } from './Sample';

export function ArtworkSection() {
  return (
    <>
      <Sample title="logo" row>
        <Logo size={96} />
        <Logo size={32} />
      </Sample>
      <Sample title="images" row>
        {Object.entries(Images).map(([name, source]) => (
          <Image key={name} source={source} alt={name} contentFit="contain" style={{ width: 40, height: 40 }} />
        ))}
      </Sample>
      <Sample title="icons" row>
        {(Object.keys(icons) as IconName[]).map((name) => {
          // JSX needs a capitalised variable to render a component chosen at run time.
          const Glyph = icons[name];
          return <Glyph key={name} size={22} />;
        })}
      </Sample>
    </>
  );
}
