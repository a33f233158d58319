// The engine is one vocabulary: every project that builds on it compiles this file too.
global using Tumbrix.Engine.Animation;
global using Tumbrix.Engine.Audio;
global using Tumbrix.Engine.Collisions;
global using Tumbrix.Engine.Drawing;
global using Tumbrix.Engine.Drawing.Effects;
global using Tumbrix.Engine.Drawing.Hardware;
global using Tumbrix.Engine.Drawing.Lettering;
global using Tumbrix.Engine.Drawing.Materials;
global using Tumbrix.Engine.Drawing.Painting;
global using Tumbrix.Engine.Drawing.Sprites;
global using Tumbrix.Engine.Hosting;
global using Tumbrix.Engine.Interface;
global using Tumbrix.Engine.Maths;
global using Tumbrix.Engine.Scenes;
global using Tumbrix.Engine.Timing;
global using Tumbrix.Engine.Tweening;
global using Tumbrix.Engine.Windowing;
